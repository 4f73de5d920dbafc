import type { AnyReply, Outcome } from './records';
import { Refusal } from './refusal';

export const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** True unless a reply tells of a failure: some are sent as a success all the same. A status may read "200 OK". */
function isSuccess({ error, statusCode, status }: AnyReply) {
  const outcome = statusCode ?? status ?? 200;
  return !error && /^2\d\d\b/.test(String(outcome));
}

/** For what must not be believed done: a reply has to name its very outcome. */
export const hasOutcome =
  (outcome: Outcome) =>
  ({ error, statusCode, status }: AnyReply) =>
    !error && (statusCode === outcome || status === outcome);

/**
 * What a reply carries, whichever backend it comes from; null when that is nothing.
 * One that was refused, never came or could not be read, and so is still a text, throws.
 */
export function contentsOf(
  reply: AnyReply | string | null | undefined,
  isAccepted: (reply: AnyReply) => boolean = isSuccess,
): unknown {
  if (!reply || typeof reply !== 'object') throw new Refusal();
  if (!isAccepted(reply)) throw new Refusal(typeof reply.message === 'string' ? reply.message : undefined);
  return reply.body ?? reply.data ?? null;
}

const isPresent = (value: unknown): boolean => value !== null;
const isPlain = (value: unknown) => typeof value !== 'object';

function withFields<Item extends object>(item: Item, isKept: (value: unknown) => boolean): Item {
  const fields = Object.entries(item);
  return fields.every(([, value]) => isKept(value))
    ? item
    : (Object.fromEntries(fields.filter(([, value]) => isKept(value))) as Item);
}

/** Without what is neither text, number nor truth, and cannot be drawn. */
export const withPlainFields = <Item extends object>(item: Item) => withFields(item, isPlain);

/** For a list inside a record: a bad one must not cost the record. */
export const listIn = (value: unknown) => (Array.isArray(value) ? value : []);

/**
 * The entries of a list that the app can show: records that have what `idOf` reads of them, mostly an id.
 * Every list from a reply or from the stored copy comes in here. Nothing is an empty list; any other contents throw.
 * Fields that are null are left out, so that what is missing is missing in one way.
 * Lists inside an entry are for the caller's own reader: see `readProfile`.
 */
export function readList<Item extends object>(
  contents: unknown,
  idOf: (item: Partial<Item>) => unknown,
  isKept = isPresent,
): Item[] {
  if (contents === null || contents === undefined) return [];
  if (!Array.isArray(contents)) throw new Error('Not a list');
  return contents
    .filter(isRecord)
    .map((entry) => withFields(entry as Item, isKept))
    .filter(idOf);
}

/** The same for entries of texts, numbers and truths only: whatever else stands in a field cannot be drawn, and is left out. */
export const readPlainList = <Item extends object>(contents: unknown, idOf: (item: Partial<Item>) => unknown) =>
  readList(contents, idOf, isPlain);

/** The same for a list of plain texts. */
export function readTexts(contents: unknown): string[] {
  if (contents === null || contents === undefined) return [];
  if (!Array.isArray(contents)) throw new Error('Not a list');
  return contents.filter((entry) => typeof entry === 'string' && entry !== '');
}

/** A single record, read in the same way; nothing is null. */
export function readRecord<Item extends object>(
  contents: unknown,
  idOf: (item: Partial<Item>) => unknown = () => true,
): Item | null {
  if (contents === null || contents === undefined) return null;
  const [record] = readList<Item>([contents], idOf);
  if (!record) throw new Error('Not a record');
  return record;
}

/** The list in a reply that brings one page of it. */
export const contentOf = (contents: unknown) => readRecord<{ content?: unknown }>(contents)?.content;

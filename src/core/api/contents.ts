import { Refusal } from './refusal';
import type { AnyReply, Outcome } from './replies';

export const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What a reply says of its outcome, which HTTP may call a success all the same. A status may read "200 OK", or "FAILED". */
const codeOf = ({ statusCode, status }: AnyReply) => Number.parseInt(String(statusCode ?? status ?? 200), 10);

function isSuccess(reply: AnyReply) {
  const code = codeOf(reply);
  return !reply.error && code >= 200 && code < 300;
}

/**
 * For what must not be believed done: a reply has to name its very outcome. One in words stands in `status`, a number in
 * `statusCode`; where that field is missing, the other one tells.
 */
export const hasOutcome =
  (outcome: Outcome) =>
  ({ error, statusCode, status }: AnyReply) => {
    const told = typeof outcome === 'string' ? (status ?? statusCode) : (statusCode ?? status);
    return !error && Number.parseInt(String(told), 10) === Number.parseInt(String(outcome), 10);
  };

/**
 * What a reply carries, whichever backend it comes from; null when that is nothing.
 * One that was refused, never came or could not be read, and so is still a text, throws.
 */
export function contentsOf(
  reply: AnyReply | string | null | undefined,
  isAccepted: (reply: AnyReply) => boolean = isSuccess,
): unknown {
  if (!reply || typeof reply !== 'object') throw new Refusal();
  if (!isAccepted(reply)) {
    throw new Refusal(typeof reply.message === 'string' ? reply.message : undefined, codeOf(reply));
  }
  return reply.body ?? reply.data ?? null;
}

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

/** The fields that can be drawn, and of the others those in `nested`: lists, and records of plain fields and lists. */
function readFields<Item extends object>(entry: object, nested: readonly (keyof Item)[]) {
  const fields = Object.entries(entry).flatMap(([name, value]: [string, unknown]) => {
    if (isPlain(value)) return [[name, value]];
    if (value === null || !nested.some((each) => each === name)) return [];
    return [[name, isRecord(value) ? withFields(value, (inner) => isPlain(inner) || Array.isArray(inner)) : value]];
  });
  return Object.fromEntries(fields) as Item;
}

/**
 * The entries of a list that the app can show: records that have what `idOf` reads of them, mostly an id.
 * Every list from a reply or from the stored copy comes in here. Nothing is an empty list; any other contents throw.
 * Fields that are null are left out, so that what is missing is missing in one way; so is what cannot be drawn, as a
 * record in place of a name. `nested` names the fields that hold more: their lists are for the caller's own reader.
 */
export function readList<Item extends object>(
  contents: unknown,
  idOf: (item: Partial<Item>) => unknown,
  nested: readonly (keyof Item)[],
): Item[] {
  if (contents === null || contents === undefined) return [];
  if (!Array.isArray(contents)) throw new Error('Not a list');
  return contents
    .filter(isRecord)
    .map((entry) => readFields<Item>(entry, nested))
    .filter(idOf);
}

/** The same for entries of texts, numbers and truths only. */
export const readPlainList = <Item extends object>(contents: unknown, idOf: (item: Partial<Item>) => unknown) =>
  readList(contents, idOf, []);

/** A text, also where it comes as a number or truth; empty when there is none. */
export const readText = (contents: unknown) => (contents === undefined || !isPlain(contents) ? '' : String(contents));

/** The same as `readList` for a list of plain texts. */
export function readTexts(contents: unknown): string[] {
  if (contents === null || contents === undefined) return [];
  if (!Array.isArray(contents)) throw new Error('Not a list');
  return contents.map(readText).filter(Boolean);
}

/** The options of a question. The right one is known by its place, so one that cannot be read stays, as an empty text. */
export function readOptions(contents: unknown): string[] {
  const options = listIn(contents).map(readText);
  return options.slice(0, options.findLastIndex(Boolean) + 1);
}

/** A single record without the fields that are null; nothing is null. What the fields hold is for the caller to read. */
export function readRecord<Item extends object>(
  contents: unknown,
  idOf: (item: Partial<Item>) => unknown = () => true,
): Item | null {
  if (contents === null || contents === undefined) return null;
  if (isRecord(contents)) {
    const record = withFields(contents as Item, (value) => value !== null);
    if (idOf(record)) return record;
  }
  throw new Error('Not a record');
}

/** A number that can be counted with, also where it comes as a text. Nothing is 0. */
export function readCount(contents: unknown) {
  const count = Number(contents);
  return Number.isFinite(count) ? count : 0;
}

/** The list in a reply that brings one page of it. */
export const contentOf = (contents: unknown) => readRecord<{ content?: unknown }>(contents)?.content;

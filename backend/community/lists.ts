import type { Context } from 'hono';
import { refuse } from '../replies';

/** The app writes a value that it does not have as a word. */
export const isGiven = (value: string | undefined): value is string =>
  value !== undefined && !['', 'null', 'undefined'].includes(value);

function wholeNumber(context: Context, name: string) {
  const value = context.req.query(name) ?? '';
  return /^\d+$/.test(value) ? Number(value) : refuse(400, `${name} is not a number`);
}

/** The page that is asked for, each entry as `show` gives it. */
export function pageOf<Entry, Shown>(context: Context, list: Entry[], show: (entry: Entry) => Shown) {
  const [number, size] = [wholeNumber(context, 'page'), wholeNumber(context, 'size')];
  if (size === 0) refuse(400, 'size is 0');
  const end = (number + 1) * size;
  return {
    content: list.slice(number * size, end).map(show),
    last: end >= list.length,
    number,
    size,
    totalElements: list.length,
    totalPages: Math.ceil(list.length / size),
  };
}

/** The same for lists that do not tell where they end. */
export function openPageOf<Entry, Shown>(context: Context, list: Entry[], show: (entry: Entry) => Shown) {
  const { content, number, size } = pageOf(context, list, show);
  return { content, number, size };
}

/** How often each comes, the most frequent first. */
export function mostFrequent<Entry>(entries: Entry[]) {
  const counts = new Map<Entry, number>();
  for (const entry of entries) counts.set(entry, (counts.get(entry) ?? 0) + 1);
  return [...counts].sort(([, one], [, other]) => other - one).map(([entry]) => entry);
}

/** Begins anew at the end of the list. */
export const at = <T>(list: readonly T[], index: number) => list[index % list.length] as T;

/** What stands for an entry in links, with its place to tell it from others. */
export const slugOf = (text: string, index: number) =>
  [...(text.toLowerCase().match(/[a-z]+/g) ?? ['post']).slice(0, 6), index + 1].join('-');

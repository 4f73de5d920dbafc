import { contentOf, listIn, readRecord } from '@/core/api/contents';
import type { Page } from '@/core/api/pages';

/** A page of a list, as the main backend sends it. Nothing is the end of the list. */
export function readPage<Item>(contents: unknown, readItems: (contents: unknown) => Item[]): Page<Item> {
  const page = readRecord<{ content?: unknown; last?: boolean }>(contents);
  return { items: readItems(page?.content), isLast: page?.last !== false };
}

/** The same for lists whose pages do not tell which one is the last: the end is a page without entries. */
export function readOpenPage<Item>(contents: unknown, readItems: (contents: unknown) => Item[]): Page<Item> {
  const content = contentOf(contents);
  return { items: readItems(content), isLast: listIn(content).length === 0 };
}

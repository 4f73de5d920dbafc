import { readRecord } from '@/core/api/contents';
import type { Page } from '@/core/api/pages';

/** A page of a list, as the main backend sends it. Nothing is the end of the list. */
export function readPage<Item>(contents: unknown, readItems: (contents: unknown) => Item[]): Page<Item> {
  const page = readRecord<{ content?: unknown; last?: boolean }>(contents);
  return { items: readItems(page?.content), isLast: page?.last !== false };
}

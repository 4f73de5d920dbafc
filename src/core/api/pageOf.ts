import { listIn } from './contents';
import type { Page } from './pages';

/** How many entries most lists ask for at a time. */
export const PAGE_SIZE = 10;

/** A page of such a list. One that is not full is the last. */
export const pageOf = <Item>(contents: unknown, readItems: (contents: unknown) => Item[]): Page<Item> => ({
  items: readItems(contents),
  isLast: listIn(contents).length < PAGE_SIZE,
});

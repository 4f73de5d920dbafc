export type Page<Item> = { items: Item[]; isLast: boolean };

/** What has been loaded of a list that comes in pages. */
export type LoadedPages<Item> = Page<Item> & {
  nextPage: number;
  /** How many items there were after the last page; fewer now means that some have been deleted since. */
  count: number;
  /** Tells one loading of the first page from the next. */
  batch: number;
};

type IdOf<Item> = (item: Item) => string;

let batches = 0;

const withCount = <Item>(pages: Omit<LoadedPages<Item>, 'count'>) => ({ ...pages, count: pages.items.length });

function newAmong<Item>(items: Item[], known: Item[], idOf: IdOf<Item>) {
  const ids = new Set(known.map(idOf));
  return items.filter((item) => {
    const isNew = !ids.has(idOf(item));
    ids.add(idOf(item));
    return isNew;
  });
}

/**
 * The list with its first page read anew. Where that joins on to what is known, the rest stays, so that nobody loses
 * their place in the list; what it no longer holds in between has been deleted.
 */
export function withFirstPage<Item>(
  page: Page<Item>,
  known: LoadedPages<Item> | undefined,
  idOf: IdOf<Item>,
): LoadedPages<Item> {
  batches += 1;
  const items = newAmong(page.items, [], idOf);
  const ids = new Set(items.map(idOf));
  const joint = known?.items.findLastIndex((item) => ids.has(idOf(item))) ?? -1;
  const rest = known && joint >= 0 && !page.isLast ? known.items.slice(joint + 1) : [];
  if (!known || rest.length === 0) return withCount({ items, isLast: page.isLast, nextPage: 1, batch: batches });
  const { isLast, nextPage } = known;
  return withCount({ items: [...items, ...rest], isLast, nextPage, batch: batches });
}

/** After a deletion the last page is read again: the items behind have moved up. */
export const pageToLoad = <Item>({ items, count, nextPage }: LoadedPages<Item>) =>
  items.length < count ? Math.max(0, nextPage - 1) : nextPage;

export function withNextPage<Item>(
  page: Page<Item>,
  number: number,
  known: LoadedPages<Item>,
  idOf: IdOf<Item>,
): LoadedPages<Item> {
  const items = [...known.items, ...newAmong(page.items, known.items, idOf)];
  return withCount({ items, isLast: page.isLast, nextPage: number + 1, batch: known.batch });
}

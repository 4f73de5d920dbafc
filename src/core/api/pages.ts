export type Page<Item> = { items: Item[]; isLast: boolean };

/** What has been loaded of a list that comes in pages. */
export type LoadedPages<Item> = Page<Item> & {
  /** The length of a full page. */
  pageSize: number;
  /** How many items the backend's pages have held so far that are not in the list: others have added them since. */
  unseen: number;
  /** When the oldest of its pages was read; 0 lets go of the later ones. */
  readAt: number;
  /** Tells one loading of the first page from the next. */
  batch: number;
};

type IdOf<Item> = (item: Item) => string;

let batches = 0;

/** How long later pages may stand as they were read: they may hold what has been removed since. In milliseconds. */
const LASTS = 60 * 60 * 1000;

/** A list with the items of a page: each once, and new ones where the page has them, beside those it knows. */
function merge<Item>(known: Item[], page: Item[], idOf: IdOf<Item>) {
  const ids = new Set(page.map(idOf));
  const joint = known.findIndex((item) => ids.has(idOf(item)));
  const items = [...known];
  let place = joint < 0 ? items.length : joint;
  for (const item of page) {
    const found = items.findIndex((other) => idOf(other) === idOf(item));
    if (found < 0) items.splice(place, 0, item);
    place = found < 0 ? place + 1 : found + 1;
  }
  return items;
}

/** What is known behind the items of a page; nothing where the page does not join on to it. */
function itemsBehind<Item>(page: Item[], known: Item[], idOf: IdOf<Item>) {
  const ids = new Set(page.map(idOf));
  const joint = known.findLastIndex((item) => ids.has(idOf(item)));
  return joint < 0 ? [] : known.slice(joint + 1);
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
  const items = merge([], page.items, idOf);
  const rest = known && !page.isLast && known.readAt > Date.now() - LASTS ? itemsBehind(items, known.items, idOf) : [];
  const { isLast, readAt } = known && rest.length > 0 ? known : { isLast: page.isLast, readAt: Date.now() };
  return {
    items: [...items, ...rest],
    isLast,
    pageSize: Math.max(items.length, known?.pageSize ?? 1),
    unseen: 0,
    readAt,
    batch: batches,
  };
}

/** Where the list goes on. After deletions that is a page that was read before: the items behind have moved up. */
export const pageToLoad = <Item>({ items, unseen, pageSize }: LoadedPages<Item>) =>
  Math.floor((items.length + unseen) / pageSize);

export function withNextPage<Item>(
  page: Page<Item>,
  number: number,
  known: LoadedPages<Item>,
  idOf: IdOf<Item>,
): LoadedPages<Item> {
  const items = merge(known.items, page.items, idOf);
  const pageSize = Math.max(page.items.length, known.pageSize);
  return { ...known, items, isLast: page.isLast, pageSize, unseen: (number + 1) * pageSize - items.length };
}

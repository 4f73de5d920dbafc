/*
 * Asks for the posts on a shelf of the library, and for how many entries of each kind it holds.
 */
import { askForAny } from '@/core/api/ask';
import { readPlainList } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { readPosts } from '@/core/records/posts';
import type { KindCount } from '../posts/mediaKinds';
import { readPage } from '../readPage';

/** A part of the library. */
export type Shelf = {
  /** A community's slug, or "all". */
  communityCategory: string;
  /** A topic, or "all". */
  category: string;
};

type LibraryRequest = Shelf & {
  /** None for a visitor. */
  postRequestingUserId: string | undefined;
  newsFeedType: 'PHOTOS' | 'VIDEOS' | 'DOCUMENTS' | 'ARTICLES';
};

/**
 * One page of at most 200 posts is asked for, and only its items are kept, so callers get a plain
 * list and have no further pages to load.
 */
export const getCommunityLibraryData = askForAny(
  (request: LibraryRequest) => ({ url: Apis.GetCommunityLibraryData({ ...request, page: 0, size: 200 }) }),
  (contents) => readPage(contents, readPosts).items,
);

/**
 * Rows are handed on without adding them up, as several can share a type; `tabLabel` decides which
 * of them count.
 */
export const getCommunityCategoryCount = askForAny(
  (shelf: Shelf) => ({ url: Apis.GetComminityCategoryCount(shelf), credentials: true }),
  (contents) => readPlainList<KindCount>(contents, ({ type }) => type),
);

import { choiceUnderWay } from '@/core/api/sendNewest';
import type { RootState } from '@/core/store';
import { updateCategoryCount, updatePublicationCount, updateTrendingCount } from '@/core/store/newsFilter';
import { getNewsCategory, getNewsTrendingCategory, getPublication, type ReaderId } from '../api';

/** What a reader may narrow the news by. */
export const filterKinds = {
  category: {
    title: 'Category',
    glyph: 'Category_Stroke',
    heading: 'Select Category',
    help: 'You can select the category, and we will curate your latest and recommended feeds with relevant news in the selected category.',
    ask: getNewsCategory,
    toUpdate: (titles: string[]) => ({ categoryFilter: titles }),
    readCount: (state: RootState) => state.categoryCount.count,
    setCount: updateCategoryCount,
  },
  trending: {
    title: 'Trending',
    glyph: 'Trending',
    heading: 'Select Trending Category',
    help: 'You can filter the most trending news in any category, and we will curate it for your trending feeds for the selected category.',
    ask: getNewsTrendingCategory,
    toUpdate: (titles: string[]) => ({ trendingFilter: titles }),
    readCount: (state: RootState) => state.trendCount.trendCount,
    setCount: updateTrendingCount,
  },
  publication: {
    title: 'Publication',
    glyph: 'Publication',
    heading: 'Select Publication',
    help: 'You can select your preferred publications, and we will curate latest and recommended feeds for the selected publications.',
    ask: (userId: ReaderId) => getPublication(userId, 'FILTER'),
    toUpdate: (titles: string[]) => ({ publicationFilter: titles }),
    readCount: (state: RootState) => state.publicationCount.publicationCount,
    setCount: updatePublicationCount,
  },
} as const;

export type FilterKind = keyof typeof filterKinds;

export type FilterOption = {
  title: string;
  /** Belongs to the reader's filter. */
  chosen: boolean;
  /** Belongs to the filter that the service keeps; another choice may be on its way. */
  saved: boolean;
};

/** Names the saves of one reader's filter, of which the newest counts. */
export const savesOf = (kind: FilterKind, userId: ReaderId | undefined) => `news filter ${kind} ${userId}`;

/** Where the options of one filter are kept once they are loaded. */
export const optionsKey = (kind: FilterKind, userId: string | undefined | null) => ['news filter', kind, userId];

export async function askOptions(kind: FilterKind, userId: ReaderId): Promise<FilterOption[]> {
  // The answer may not know it yet.
  const underWay = choiceUnderWay<string[]>(savesOf(kind, userId));
  const options = await filterKinds[kind].ask(userId);
  const saves: [title: string, saved: boolean][] = Array.isArray(options)
    ? options.map(({ title, userPublication = false }) => [title, userPublication])
    : Object.entries(options);
  return saves.map(([title, saved]) => ({ title, saved, chosen: underWay?.includes(title) ?? saved }));
}

export const titlesOf = (options: readonly FilterOption[]) => options.map(({ title }) => title);

export const chosenTitles = (options: readonly FilterOption[]) => titlesOf(options.filter(({ chosen }) => chosen));

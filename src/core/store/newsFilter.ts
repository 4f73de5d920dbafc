import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Publication } from '@/core/records/articles';

export const setPublicationName = createAction<Publication>('SET_PUBLICATION_NAME');
export const updateCategoryCount = createAction<number>('UPDATE_CATEGORY_COUNT');
export const updateTrendingCount = createAction<number>('UPDATE_TRENDING_COUNT');
export const updatePublicationCount = createAction<number>('UPDATE_PUBLICATION_COUNT');

/** The publisher whose page was opened last; an empty text before the first one. */
export const publicationNameReducer = createReducer<{ publicationName: Publication | '' }>(
  { publicationName: '' },
  (builder) => builder.addCase(setPublicationName, (_, { payload }) => ({ publicationName: payload })),
);

export const categoryCount = createReducer({ count: 0 }, (builder) =>
  builder.addCase(updateCategoryCount, (_, { payload }) => ({ count: payload })),
);

export const publishTrendingCount = createReducer({ trendCount: 0 }, (builder) =>
  builder.addCase(updateTrendingCount, (_, { payload }) => ({ trendCount: payload })),
);

export const publishPublicationCount = createReducer({ publicationCount: 0 }, (builder) =>
  builder.addCase(updatePublicationCount, (_, { payload }) => ({ publicationCount: payload })),
);

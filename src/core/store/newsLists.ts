import { type ActionReducerMapBuilder, createAction, createReducer, type Draft } from '@reduxjs/toolkit';
import type { describeFailure } from '@/core/api/describeFailure';
import type { NewsArticle, Publication } from '@/core/records/articles';

/** Kept on the device, so never the failure itself, which holds tokens. */
export type StoredFailure = ReturnType<typeof describeFailure> | string;

export type NewsListState<Item> = {
  data: Item[];
  loading: boolean;
  /** What is known of the last failed request; no screen shows it. */
  error: StoredFailure | null;
};

const emptyList = <Item>(): NewsListState<Item> => ({ data: [], loading: false, error: null });

/** What every list goes through: a request, and then new items or a failure that keeps the old ones. */
function createSteps<Item>(successType: string, failureType: string) {
  const request = createAction(failureType.replace('FAILURE', 'REQUEST'));
  const success = createAction<Item[]>(successType);
  const failure = createAction(failureType, (error: StoredFailure) => ({ payload: undefined, error }));
  const addCases = (builder: ActionReducerMapBuilder<NewsListState<Item>>) =>
    builder
      .addCase(request, (state) => {
        state.loading = true;
        state.error = null;
      })
      .addCase(success, (state, { payload }) => {
        state.data = payload as Draft<Item>[];
        state.loading = false;
        state.error = null;
      })
      .addCase(failure, (state, { error }) => {
        state.loading = false;
        state.error = error;
      });
  return { request, success, failure, addCases };
}

function createPlainList<Item>(successType: string, failureType: string) {
  const { addCases, ...actions } = createSteps<Item>(successType, failureType);
  return { ...actions, reducer: createReducer(emptyList<Item>(), addCases) };
}

/** A list of articles that can be emptied before it is loaded again. */
function createArticleList(
  typePrefix: string,
  { removeType = `${typePrefix}_REMOVE`, loadingAfterRemove = true } = {},
) {
  const { addCases, ...actions } = createSteps<NewsArticle>(`${typePrefix}_SUCCESS`, `${typePrefix}_FAILURE`);
  const remove = createAction(removeType);
  const reducer = createReducer(emptyList<NewsArticle>(), (builder) =>
    addCases(builder).addCase(remove, (state) => {
      state.data = [];
      state.loading = loadingAfterRemove;
    }),
  );
  return { ...actions, remove, reducer };
}

export const recommendedList = createArticleList('FETCH_RECO_NEWS_DATA');
export const featuredList = createArticleList('FETCH_FEATURED_DATA');
export const latestList = createArticleList('FETCH_LATEST_DATA');
export const recentList = createArticleList('FETCH_RECENT_DATA');
export const publicationWiseList = createArticleList('FETCH_PUBLICATION_WISE_DATA', {
  removeType: 'REMOVE_PUBLICATION_WISE_DATA',
  loadingAfterRemove: false,
});
export const publicationList = createPlainList<Publication>(
  'FETCH_PUBLICATION_DATA_SUCESS',
  'FETCH_PUBLICATION_DATA_FAILURE',
);
export const savedArticleList = createPlainList<NewsArticle>(
  'FETCH_SAVE_ITEM_DATA_SUCCESS',
  'FETCH_SAVED_ITEM_DATA_FAILURE',
);
export const savedPublicationList = createPlainList<Publication>(
  'FETCH_SAVE_PUBLICATION_DATA_SUCCESS',
  'FETCH_SAVED_PUBLICATION_DATA_FAILURE',
);

export const removeForYouData = recommendedList.remove;
export const removeFeaturedData = featuredList.remove;
export const removeLatestData = latestList.remove;
export const removeRecentData = recentList.remove;
export const removePublicationWiseData = publicationWiseList.remove;

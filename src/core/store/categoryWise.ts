import { createAction, createReducer } from '@reduxjs/toolkit';
import type { NewsArticle } from '@/core/records/articles';
import type { NewsListState } from './newsLists';

export const FETCH_CATEGORY_NEWS_REQUEST = 'FETCH_CATEGORY_NEWS_REQUEST';
export const FETCH_CATEGORY_NEWS_SUCCESS = 'FETCH_CATEGORY_NEWS_SUCCESS';
export const FETCH_CATEGORY_NEWS_FAILURE = 'FETCH_CATEGORY_NEWS_FAILURE';
export const SET_SELECTED_CATEGORY = 'SET_SELECTED_CATEGORY';

export const fetchCategoryNewsRequest = createAction(FETCH_CATEGORY_NEWS_REQUEST);
export const fetchCategoryNewsSuccess = createAction<NewsArticle[]>(FETCH_CATEGORY_NEWS_SUCCESS);
export const fetchCategoryNewsFailure = createAction<string>(FETCH_CATEGORY_NEWS_FAILURE);
export const removeCategoryNews = createAction('REMOVE_CATEGORY_NEWS');
export const setSelectedCategory = createAction<string>(SET_SELECTED_CATEGORY);

type CategoryWiseState = NewsListState<NewsArticle> & { selectedCategory: string | null };

const initial: CategoryWiseState = { data: [], loading: false, error: null, selectedCategory: null };

export const categoryWiseReducer = createReducer(initial, (builder) =>
  builder
    .addCase(fetchCategoryNewsRequest, (state) => {
      state.loading = true;
    })
    .addCase(fetchCategoryNewsSuccess, (state, { payload }) => {
      state.data = payload;
      state.loading = false;
      state.error = null;
    })
    .addCase(fetchCategoryNewsFailure, (state, { payload }) => {
      state.loading = false;
      state.error = payload;
    })
    .addCase(removeCategoryNews, (state) => {
      state.data = [];
    })
    .addCase(setSelectedCategory, (state, { payload }) => {
      // Another category's news would only mislead while its own are on their way.
      if (payload !== state.selectedCategory)
        Object.assign(state, { data: [], error: null, selectedCategory: payload });
    }),
);

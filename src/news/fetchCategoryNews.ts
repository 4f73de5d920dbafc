import type { AppDispatch } from '@/core/store';
import {
  fetchCategoryNewsFailure,
  fetchCategoryNewsRequest,
  fetchCategoryNewsSuccess,
} from '@/core/store/categoryWise';
import { type CategoryNewsQuery, getCategoryWiseNews } from './api';

/** Loads the news of one category into the store. */
export const fetchCategoryNews = (query: CategoryNewsQuery) => async (dispatch: AppDispatch) => {
  dispatch(fetchCategoryNewsRequest());
  try {
    const reply = await getCategoryWiseNews(query);
    dispatch(fetchCategoryNewsSuccess(reply?.data?.data));
  } catch {
    dispatch(fetchCategoryNewsFailure('Failed to fetch category news.'));
  }
};

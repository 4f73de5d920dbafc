import type { AppDispatch } from '@/core/store';
import {
  fetchCategoryNewsFailure,
  fetchCategoryNewsRequest,
  fetchCategoryNewsSuccess,
} from '@/core/store/categoryWise';
import { type CategoryNewsQuery, getCategoryWiseNews } from './api';

let newest: CategoryNewsQuery;

/** Loads the news of one category into the store. Of several requests only the newest counts. */
export const fetchCategoryNews = (query: CategoryNewsQuery) => async (dispatch: AppDispatch) => {
  newest = query;
  dispatch(fetchCategoryNewsRequest());
  try {
    const reply = await getCategoryWiseNews(query);
    if (query === newest) dispatch(fetchCategoryNewsSuccess(reply?.data?.data));
  } catch {
    if (query === newest) dispatch(fetchCategoryNewsFailure('Failed to fetch category news.'));
  }
};

import { useLoad } from '@/core/api/useLoad';
import { getRecomendedSearch, getSuggestedSearch } from '../api';

/** The articles and topics that fit a title. */
export function useSearchResults(title: string) {
  return {
    articles: useLoad(['found articles', title], () => getRecomendedSearch(title, 0, 20), {
      keepLast: true,
    }),
    topics: useLoad(['related topics', title], () => getSuggestedSearch(title, 0, 15), {
      keepLast: true,
    }),
  };
}

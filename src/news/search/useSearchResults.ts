import { contentsOf, readTexts } from '@/core/api/contents';
import { useLoad } from '@/core/api/useLoad';
import { readArticles } from '@/core/store/records';
import { getRecomendedSearch, getSuggestedSearch } from '../api';

/** The articles and topics that fit a title. */
export function useSearchResults(title: string) {
  return {
    articles: useLoad(
      ['found articles', title],
      async () => readArticles(contentsOf(await getRecomendedSearch(title, 0, 20))),
      {
        keepLast: true,
      },
    ),
    topics: useLoad(
      ['related topics', title],
      async () => readTexts(contentsOf(await getSuggestedSearch(title, 0, 15))),
      {
        keepLast: true,
      },
    ),
  };
}

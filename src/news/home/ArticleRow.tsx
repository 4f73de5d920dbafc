/*
 * Shows up to four articles of a list as cards and leaves waiting, failure and retry to the
 * surrounding row. Each card still receives the whole list, not just the visible part.
 */
import { articleId, type NewsArticle } from '@/core/records/articles';
import { NewsCardSkeleton } from '../articles/NewsCardSkeleton';
import { NewsCards } from '../articles/NewsCards';
import { LoadedRow } from './LoadedRow';

const LENGTH = 4;

type ArticleRowProps = {
  /**
   * Only null means that there was no error; undefined would count as a failure.
   */
  list: { data: NewsArticle[]; loading: boolean; error: unknown };
  signedIn: boolean;
  onRetry: () => void;
};

/** The first articles of a list. */
export function ArticleRow({ list: { data, loading, error }, signedIn, onRetry }: ArticleRowProps) {
  return (
    <LoadedRow
      loading={loading}
      placeholder={<NewsCardSkeleton />}
      failure={error !== null && 'The news could not be loaded.'}
      onRetry={onRetry}
    >
      {data.slice(0, LENGTH).map((article, index) => (
        <NewsCards key={articleId(article) ?? index} item={article} newsData={data} page="home" signedIn={signedIn} />
      ))}
    </LoadedRow>
  );
}

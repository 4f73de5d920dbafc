import { articleId, type NewsArticle } from '@/core/store/records';
import { Notice } from '@/ui/Notice';
import { SkeletonList } from '@/ui/SkeletonList';
import { NewsCardSkeleton } from '../articles/NewsCardSkeleton';
import { NewsCards } from '../articles/NewsCards';
import { CardRow } from './Section';

const LENGTH = 4;

type ArticleRowProps = {
  list: { data: NewsArticle[]; loading: boolean; error: unknown };
  signedIn: boolean;
  onRetry: () => void;
};

/** The first articles of a list. */
export function ArticleRow({ list: { data, loading, error }, signedIn, onRetry }: ArticleRowProps) {
  if (data.length === 0 && error && !loading) return <Notice text="The news could not be loaded." onRetry={onRetry} />;
  return (
    <CardRow>
      {data.length === 0 && loading ? (
        <SkeletonList card={<NewsCardSkeleton />} style={{ flexDirection: 'row' }} />
      ) : (
        data
          .slice(0, LENGTH)
          .map((article, index) => (
            <NewsCards
              key={articleId(article) ?? index}
              item={article}
              newsData={data}
              page="home"
              signedIn={signedIn}
            />
          ))
      )}
    </CardRow>
  );
}

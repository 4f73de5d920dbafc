import { ArticleListScreen } from './ArticleListScreen';

/** What the service recommends to the reader. */
export const RecomendedList = () => <ArticleListScreen name="recomended" title="For You" />;

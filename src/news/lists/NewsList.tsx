import { ArticleListScreen } from './ArticleListScreen';

/** The trending articles. */
export const NewsList = () => <ArticleListScreen name="trending" title="Trending News" />;

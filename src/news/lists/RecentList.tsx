import { useTranslation } from 'react-i18next';
import { ArticleListScreen } from './ArticleListScreen';

/** What the reader has read, newest first. */
export function RecentList() {
  const { t } = useTranslation();
  return <ArticleListScreen name="recent" title={t('yourRecentReads')} history />;
}

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { FilterTab } from '../filter/FilterTab';
import { useNewsNavigation } from '../useNewsNavigation';
import { type ArticleListName, articleLists } from './articleLists';
import { CardFeed } from './CardFeed';
import { useArticleList } from './useArticleList';
import { useEndMark } from './useEndMark';

type ArticleListScreenProps = {
  name: ArticleListName;
  title: string;
  /** The reader's own past: neither filtered nor loaded again while the screen stays open. */
  history?: boolean;
  /** Stands above the list once there is one, for readers who are signed in. */
  header?: ReactNode;
  /** Loads what the header shows, when the list is asked for again. */
  onRetry?: () => void;
};

/** One of the news lists in full. */
export function ArticleListScreen({ name, title, history = false, header, onRetry }: ArticleListScreenProps) {
  const { goHome } = useNewsNavigation();
  const list = useArticleList(name, { once: history });
  const endMark = useEndMark();

  const retry = () => {
    list.onRetry();
    onRetry?.();
  };

  return (
    <ScreenWithPadding>
      <ProfileHeader title={title} goBack={goHome} />
      {!history && <FilterTab />}
      <View style={styles.body}>
        {list.signedIn && list.articles.length > 0 && header}
        <CardFeed
          {...list}
          onRetry={retry}
          nothing="There are no articles here yet."
          page={articleLists[name].page}
          {...(!history && endMark)}
        />
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite, flex: 1 },
});

import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { articleId } from '@/core/store/records';
import { colors } from '@/core/theme';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SkeletonList } from '@/ui/SkeletonList';
import { NewsCardSkeleton } from '../articles/NewsCardSkeleton';
import { NewsCards } from '../articles/NewsCards';
import { FilterTab } from '../filter/FilterTab';
import { type ArticleListName, articleLists } from './articleLists';
import { useArticleList } from './useArticleList';
import { useEndMark } from './useEndMark';

type ArticleListScreenProps = {
  name: ArticleListName;
  title: string;
  /** The reader's own past: neither filtered nor loaded again while the screen stays open. */
  history?: boolean;
  /** Stands above the list once there is one, for readers who are signed in. */
  header?: ReactNode;
};

/** One of the news lists in full. */
export function ArticleListScreen({ name, title, history = false, header }: ArticleListScreenProps) {
  const navigation = useNavigation();
  const { articles, loading, failed, signedIn, reload } = useArticleList(name, { once: history });
  const { endVisible, onEndReached } = useEndMark();
  const goHome = () => navigation.navigate('NewsNavigation', { screen: 'CurrentAffairs', pop: true });

  return (
    <ScreenWithPadding>
      <ProfileHeader title={title} goBack={goHome} />
      {!history && <FilterTab />}
      <View style={styles.body}>
        {signedIn && articles.length > 0 && header}
        {articles.length > 0 ? (
          <LongList
            data={articles}
            keyExtractor={(article, index) => articleId(article) ?? String(index)}
            renderItem={({ item }) => (
              <View style={styles.card}>
                <NewsCards item={item} newsData={articles} page={articleLists[name].page} signedIn={signedIn} />
              </View>
            )}
            onEndReached={history ? undefined : onEndReached}
            onEndReachedThreshold={0.1}
            ListFooterComponent={
              <View style={styles.end}>
                {endVisible && <ActivityIndicator size="large" color={colors.secondaryBlue} />}
              </View>
            }
          />
        ) : loading ? (
          <SkeletonList card={<NewsCardSkeleton />} style={styles.placeholders} />
        ) : failed ? (
          <Notice text="The news could not be loaded." onRetry={reload} />
        ) : (
          <Notice text="There are no articles here yet." />
        )}
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite, flex: 1 },
  card: { alignItems: 'center', paddingVertical: 10 },
  placeholders: { alignItems: 'center', paddingVertical: 10 },
  end: { alignItems: 'center', height: 60, justifyContent: 'center' },
});

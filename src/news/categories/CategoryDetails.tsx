import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { dataOf, useLoad } from '@/core/api/useLoad';
import type { RouteParams } from '@/core/navigation/routes';
import { articleId } from '@/core/store/records';
import { colors } from '@/core/theme';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SkeletonList } from '@/ui/SkeletonList';
import { CategoryWiseNewsAudio } from '../api';
import { NewsCardSkeleton } from '../articles/NewsCardSkeleton';
import { NewsCards } from '../articles/NewsCards';
import { AudioEntry } from '../audio/AudioEntry';
import { PageFilter } from '../filter/PageFilter';
import { useCategoryNews } from './useCategoryNews';

/** The news of one category. */
export function CategoryDetails() {
  const navigation = useNavigation();
  const { name = '', userId = null } = useRoute<RouteProp<RouteParams, 'CategoryDetails'>>().params ?? {};
  const { articles, loading, failed, reload, publishers, ticks, narrow } = useCategoryNews(name, userId);
  const audio = useLoad(
    ['category audio', name, userId],
    async () => dataOf(await CategoryWiseNewsAudio({ userId, category: name })),
    { enabled: userId !== null },
  );

  return (
    <ScreenWithPadding>
      <ProfileHeader title={name} goBack={navigation.goBack} />
      <View style={styles.body}>
        {userId !== null && (
          <View style={styles.actions}>
            <AudioEntry articles={audio.data ?? []} />
            <PageFilter
              title="Filter by publications"
              help="You can select your preferred publications, and we will curate latest and recommended feeds for the selected publications"
              ticks={ticks}
              loading={publishers.loading}
              onRetry={publishers.reload}
              onApply={narrow}
            />
          </View>
        )}
        {articles.length > 0 ? (
          <LongList
            data={articles}
            keyExtractor={(article, index) => `${articleId(article)} ${index}`}
            renderItem={({ item }) => (
              <View style={styles.card}>
                <NewsCards item={item} newsData={articles} page="categoryDetails" signedIn={userId !== null} />
              </View>
            )}
          />
        ) : loading ? (
          <SkeletonList card={<NewsCardSkeleton />} style={styles.placeholders} />
        ) : failed ? (
          <Notice text="The news could not be loaded." onRetry={reload} />
        ) : (
          <Notice text="There are no articles by the publisher for the selected category" />
        )}
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite, flex: 1 },
  actions: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 10 },
  card: { alignItems: 'center', paddingVertical: 10 },
  placeholders: { alignItems: 'center', paddingVertical: 10 },
});

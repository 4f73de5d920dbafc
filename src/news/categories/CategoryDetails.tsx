import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { colors } from '@/core/theme';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { AudioEntry } from '../audio/AudioEntry';
import { PageFilter } from '../filter/PageFilter';
import { CardFeed } from '../lists/CardFeed';
import { useCategoryAudio } from './useCategoryAudio';
import { useCategoryNews } from './useCategoryNews';

/** The news of one category. */
export function CategoryDetails() {
  const navigation = useNavigation();
  const { name = '', userId = null } = useParams('CategoryDetails');
  const { articles, loading, failed, reload, publishers, ticks, narrow } = useCategoryNews(name, userId);
  const audio = useCategoryAudio(name, userId);

  return (
    <ScreenWithPadding>
      <ProfileHeader title={name} goBack={navigation.goBack} />
      <View style={styles.body}>
        {userId !== null && (
          <View style={styles.actions}>
            <AudioEntry audio={audio} />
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
        <CardFeed
          articles={articles}
          loading={loading}
          failed={failed}
          onRetry={reload}
          nothing="There are no articles by the publisher for the selected category"
          page="categoryDetails"
          signedIn={userId !== null}
        />
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite, flex: 1 },
  actions: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 10 },
});

import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useClassChoices } from '@/community/feed/useClassChoices';
import { useSession } from '@/core/session/useSession';
import { settings } from '@/core/settings';
import { moderateScale } from '@/core/theme';
import { openAddress } from '@/device/openAddress';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SmallButton } from '@/ui/SmallButton';
import { Waiting } from '@/ui/Waiting';
import { SavedMagazineCard } from './SavedMagazineCard';
import { useSavedPosts } from './useSavedPosts';

const all = { value: '', label: 'All' };

/** What a school has collected for its next magazine. */
export function SaveMagazine() {
  const navigation = useNavigation();
  const { posts, failed, reload, studentClass, setStudentClass } = useSavedPosts(useSession());
  const { choices, notice } = useClassChoices();
  const classes = choices && [all, ...choices];

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Saved Magazine Post" goBack={navigation.goBack} />
      <View style={styles.top}>
        <SmallButton
          label="+ School Magazine"
          onPress={() => openAddress(`${settings.WEB_APP_BASE_URL}school-magazine/create`)}
        />
        <View style={styles.filter}>
          <ChoiceField
            label="Class"
            hideLabel
            placeholder="Select Class"
            choices={classes}
            notice={notice}
            selected={classes?.find(({ value }) => value === studentClass) ?? null}
            onSelect={({ value }) => setStudentClass(value)}
          />
        </View>
      </View>
      {posts ? (
        <LongList
          data={posts}
          keyExtractor={({ id }) => id}
          renderItem={({ item: post }) => (
            <SavedMagazineCard
              post={post}
              onView={(slug) => navigation.navigate('FeedDetails', { slug, murmo: true })}
            />
          )}
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={<Notice text="No saved magazines found." />}
          contentContainerStyle={styles.list}
        />
      ) : failed ? (
        <Notice text="The saved posts could not be loaded." onRetry={reload} />
      ) : (
        <Waiting />
      )}
    </ScreenWithPadding>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  top: { alignItems: 'flex-end', gap: moderateScale(10), padding: moderateScale(12), paddingBottom: 0 },
  filter: { width: '50%' },
  list: { padding: moderateScale(12) },
  gap: { height: moderateScale(12) },
});

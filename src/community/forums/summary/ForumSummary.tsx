import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSession } from '@/core/session/useSession';
import { colors, moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SkeletonList } from '@/ui/SkeletonList';
import { SkeletonShape } from '@/ui/SkeletonShape';
import { SmallButton } from '@/ui/SmallButton';
import { SummaryList } from './SummaryList';
import { useForumSummary } from './useForumSummary';

/** The forums of the own institute, for those who look after them or follow them. */
export function ForumSummary() {
  const navigation = useNavigation();
  const summary = useForumSummary(useSession());
  const { items, failed, reload } = summary.list;

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Forum Summary" goBack={navigation.goBack} />
      <View style={styles.buttons}>
        {summary.mayManage && <SmallButton label="+ Add" onPress={() => navigation.navigate('OpenFromWeb')} />}
        <SmallButton glyph="View" label="View" onPress={() => navigation.navigate('GlobalForum', { murmo: true })} />
      </View>
      {items ? (
        <SummaryList {...summary} />
      ) : (
        <View style={styles.waiting}>
          {failed && <Notice text="The forums could not be loaded." onRetry={reload} />}
          <SkeletonList card={<SkeletonShape width="100%" height={moderateScale(160)} />} />
        </View>
      )}
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  buttons: {
    backgroundColor: colors.primaryWhite,
    flexDirection: 'row',
    gap: moderateScale(10),
    justifyContent: 'flex-end',
    paddingHorizontal: moderateScale(12),
    paddingVertical: moderateScale(8),
  },
  waiting: { flex: 1, overflow: 'hidden', padding: moderateScale(12) },
});

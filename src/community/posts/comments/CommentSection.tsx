import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { AdmissionNotice } from '../notices/AdmissionNotice';
import { CommentInput } from './CommentInput';
import { CommentList } from './CommentList';
import { type DiscussionOptions, useDiscussion } from './useDiscussion';

type CommentSectionProps = DiscussionOptions & {
  /** Fills a sheet and scrolls by itself, instead of standing on a page. */
  inSheet?: boolean;
  /** The button "Close" of the sheet. */
  onLeave?: () => void;
};

/** The comments on a post or forum, with their replies, and the field for a new one. */
export function CommentSection({ inSheet = false, onLeave, ...options }: CommentSectionProps) {
  const discussion = useDiscussion(options);
  // Without an account to act as, nothing can be written.
  const input = options.identity && <CommentInput discussion={discussion} inSheet={inSheet} />;
  const list = <CommentList discussion={discussion} />;
  const notice = <AdmissionNotice {...discussion.notice} />;

  if (!inSheet) {
    return (
      <View style={styles.page}>
        {input}
        {list}
        {notice}
      </View>
    );
  }
  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          Comments
        </Text>
        <Touchable accessibilityLabel="Close" hitSlop={12} onPress={onLeave}>
          <AppIcon name="Close_Bold" size={moderateScale(isTablet ? 10 : 15)} />
        </Touchable>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll} contentContainerStyle={styles.list}>
        {list}
      </ScrollView>
      {input && <View style={styles.bar}>{input}</View>}
      {notice}
    </View>
  );
}

const SIDE = 16;

const styles = StyleSheet.create({
  page: { paddingBottom: moderateScale(100), paddingTop: 12 },
  sheet: { flex: 1 },
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', padding: SIDE, paddingTop: 4 },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
  scroll: { flex: 1 },
  list: { paddingBottom: moderateScale(100), paddingHorizontal: SIDE },
  bar: { borderTopColor: colors.borderColor, borderTopWidth: 1, paddingHorizontal: SIDE, paddingVertical: 10 },
});

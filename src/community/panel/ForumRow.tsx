/*
 * Shows a forum as one pressable row, with its title and date on the left and the number of
 * replies on the right. What a press does is up to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Forum } from '@/core/records/forums';
import { colors, fonts, size } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';
import { DateLine } from '../posts/lists/DateLine';

/**
 * The count is turned into a boolean first, because a bare 0 would be rendered as text outside a
 * Text element, which React Native does not allow. With no replies the box is left out.
 */
export const ForumRow = ({ forum, onPress }: { forum: Forum; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.row}>
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.title}>
        {forum.title}
      </Text>
      <DateLine time={forum.createTime} />
    </View>
    {Boolean(forum.commentCount) && (
      <View style={styles.replies}>
        <Text style={styles.count}>{forum.commentCount}</Text>
        <Text style={styles.label}>Replies</Text>
      </View>
    )}
  </Touchable>
);

/**
 * With `minWidth: 0` a long title can shrink and wrap instead of pushing the replies aside.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 10, paddingVertical: 8 },
  texts: { flex: 1, gap: 4, minWidth: 0 },
  title: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
  replies: { alignItems: 'center', backgroundColor: colors.lavenderGray, borderRadius: 6, padding: 6 },
  count: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title },
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.smallText },
});

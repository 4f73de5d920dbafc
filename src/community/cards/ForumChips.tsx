import { StyleSheet, Text, View } from 'react-native';
import type { Forum } from '@/core/records/forums';
import { convertUnderscoreToSpace } from '@/core/text/wording';
import { colors, fonts, size } from '@/core/theme';

/** To which community and topic a forum belongs. */
export const ForumChips = ({ forum }: { forum: Pick<Forum, 'communityCategory' | 'category'> }) => (
  <View style={styles.chips}>
    <Text style={styles.chip}>Category: {convertUnderscoreToSpace(forum.communityCategory) || 'N/A'}</Text>
    <Text style={styles.chip}>Topic: {convertUnderscoreToSpace(forum.category) || 'N/A'}</Text>
  </View>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    backgroundColor: colors.lavenderGray,
    borderRadius: 12,
    color: colors.primaryBlack,
    fontFamily: fonts.regular,
    fontSize: size.smallText,
    paddingHorizontal: 10,
    paddingVertical: 4,
    textTransform: 'capitalize',
  },
});

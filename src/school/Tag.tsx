import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

/** One of a few names on a card. */
export const Tag = ({ children }: { children: string }) => <Text style={styles.tag}>{children}</Text>;

const styles = StyleSheet.create({
  tag: {
    backgroundColor: colors.lightBlue,
    borderRadius: 14,
    color: colors.primaryBlack,
    fontFamily: fonts.regular,
    fontSize: size.description,
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
});

import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

type PostTextProps = {
  text: string | undefined;
  /** Two lines in place of ten. */
  compact?: boolean;
};

/** What was written with pictures or a video. */
export const PostText = ({ text, compact = false }: PostTextProps) =>
  text ? (
    <Text numberOfLines={compact ? 2 : 10} style={contentStyles.text}>
      {text}
    </Text>
  ) : null;

export const contentStyles = StyleSheet.create({
  /** The parts of a post's body, one below the other. */
  block: { gap: 8 },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
});

import { StyleSheet } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

export const contentStyles = StyleSheet.create({
  /** The parts of a post's body, one below the other. */
  block: { gap: 8 },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
});

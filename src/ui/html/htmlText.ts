import { Platform, StyleSheet } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

/** The look of the text of an article that users wrote. */
export const htmlText = StyleSheet.create({
  text: {
    color: colors.primaryBlack,
    fontFamily: fonts.regular,
    fontSize: size.description,
    lineHeight: Math.round(size.description * 1.6),
  },
});

export const monospace = Platform.select({ ios: 'Menlo', default: 'monospace' });

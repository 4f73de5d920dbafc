import { StyleSheet, Text, type TextProps } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

/** A centred message; `style` makes a title of it. */
export function DialogText({ style, ...props }: TextProps) {
  return <Text {...props} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({
  text: {
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.title,
    // Breaks a long word, as a web address.
    maxWidth: '100%',
    textAlign: 'center',
  },
});

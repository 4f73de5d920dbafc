import { StyleSheet, Text } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';

type MenuGroupHeadingProps = { label: string };

/** Parts the rows of an open group; leads nowhere. */
export const MenuGroupHeading = ({ label }: MenuGroupHeadingProps) => (
  <Text accessibilityRole="header" style={[headingLook, styles.heading]}>
    {label}
  </Text>
);

export const headingLook = {
  color: colors.primaryBlack,
  fontFamily: fonts.bold,
  fontSize: size.description,
  letterSpacing: 0.5,
  textDecorationLine: 'underline',
  textTransform: 'uppercase',
} as const;

const styles = StyleSheet.create({
  heading: { paddingBottom: 6, paddingTop: moderateScale(14) },
});

import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { colors } from '@/core/theme';
import { AppIcon } from '../icons/AppIcon';

type CountryButtonProps = {
  /** What a screen reader calls it. */
  label: string;
  /** Without it the country is fixed. */
  onPress?: () => void;
  /** The flag and the calling code. */
  children: ReactNode;
};

/** Stands before a phone number. */
export const CountryButton = ({ label, onPress, children }: CountryButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={!onPress}
    onPress={onPress}
    style={styles.country}
  >
    {children}
    {onPress && <AppIcon name="Down" size={10} color={colors.primaryGrey} />}
  </Pressable>
);

const styles = StyleSheet.create({
  country: {
    alignItems: 'center',
    alignSelf: 'stretch',
    borderRightColor: colors.lowGrey,
    borderRightWidth: 1,
    flexDirection: 'row',
    gap: 6,
    paddingLeft: 16,
    paddingRight: 10,
  },
});

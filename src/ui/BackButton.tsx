import { Pressable, StyleSheet } from 'react-native';
import { colors, isLargeScreen, isTablet, moderateScale } from '@/core/theme';
import { AppIcon } from './icons/AppIcon';

type BackButtonProps = {
  onPress?: () => void;
  disabled?: boolean;
  glyphSize?: number;
  /** White on a dark disc, for a white screen. */
  dark?: boolean;
};

/** The round button at the top left of a screen. */
export function BackButton({
  onPress,
  disabled,
  glyphSize = moderateScale(isLargeScreen ? 14 : 20),
  dark = false,
}: BackButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Back"
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      style={[styles.circle, dark && styles.dark]}
    >
      <AppIcon name="Previous" size={glyphSize} color={dark ? colors.primaryWhite : undefined} />
    </Pressable>
  );
}

export const BACK_BUTTON_SIZE = isTablet ? moderateScale(25) : 36;

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderRadius: BACK_BUTTON_SIZE / 2,
    height: BACK_BUTTON_SIZE,
    justifyContent: 'center',
    width: BACK_BUTTON_SIZE,
  },
  dark: { backgroundColor: '#0000005E' },
});

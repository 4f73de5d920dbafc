import { Pressable, StyleSheet } from 'react-native';
import { colors, isLargeScreen, isTablet, moderateScale } from '@/core/theme';
import { AppIcon } from './icons/AppIcon';

type BackButtonProps = { onPress?: () => void; disabled?: boolean };

/** The round button at the top left of a screen. */
export function BackButton({ onPress, disabled }: BackButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Back"
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      style={styles.circle}
    >
      <AppIcon name="Previous" size={moderateScale(isLargeScreen ? 14 : 20)} />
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
});

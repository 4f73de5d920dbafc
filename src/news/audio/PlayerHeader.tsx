import { Pressable, StyleSheet, Text } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';

type PlayerHeaderProps = {
  /** Of the current article, from 1. */
  place: number;
  count: number;
  onBack: () => void;
};

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** The whole row leads back. */
export function PlayerHeader({ place, count, onBack }: PlayerHeaderProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={place > 0 ? `Back, article ${place} of ${count}` : 'Back'}
      onPress={onBack}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <AppIcon name="Previous" size={moderateScale(isLargeScreen ? 14 : 20)} />
      <Text style={styles.badge}>{`${twoDigits(place)}/${twoDigits(count)}`}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderBottomColor: colors.lavenderGray,
    borderBottomWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: moderateScale(16),
  },
  pressed: { opacity: 0.7 },
  badge: {
    backgroundColor: colors.OldPink,
    borderRadius: 14,
    color: colors.primaryWhite,
    fontFamily: fonts.medium,
    fontSize: size.mediumText,
    fontVariant: ['tabular-nums'],
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
});

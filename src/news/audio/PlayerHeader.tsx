import { StyleSheet, Text } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type PlayerHeaderProps = {
  /** Of the current article, from 1. */
  place: number;
  count: number;
  onBack: () => void;
};

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** The whole row leads back. */
export function PlayerHeader({ place, count, onBack }: PlayerHeaderProps) {
  const badge = `${twoDigits(place)}/${twoDigits(count)}`;

  return (
    <Touchable accessibilityLabel={place > 0 ? `Back, article ${badge}` : 'Back'} onPress={onBack} style={styles.row}>
      <AppIcon name="Previous" size={moderateScale(isLargeScreen ? 14 : 20)} />
      <Text style={styles.badge}>{badge}</Text>
    </Touchable>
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

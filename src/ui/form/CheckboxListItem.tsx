import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Touchable } from '../Touchable';
import { pressOnSpace } from './pressOnSpace';

type CheckboxListItemProps = {
  title: string;
  isChecked: boolean;
  onToggle: () => void;
  disabled?: boolean;
  /** A round marker in place of the box. */
  round?: boolean;
  capitals?: boolean;
};

export function CheckboxListItem({
  title,
  isChecked,
  onToggle,
  disabled = false,
  round = false,
  capitals = false,
}: CheckboxListItemProps) {
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={title}
      aria-checked={isChecked}
      disabled={disabled}
      onPress={onToggle}
      {...(!disabled && pressOnSpace(onToggle))}
      style={[styles.row, disabled && styles.disabled]}
    >
      <View style={[styles.box, round && styles.round, isChecked && (round ? styles.roundTicked : styles.boxTicked)]}>
        {isChecked && <View style={styles.tick} />}
      </View>
      <Text
        numberOfLines={2}
        style={[styles.title, round && isChecked && styles.titleTicked, capitals && styles.capitals]}
      >
        {title}
      </Text>
    </Touchable>
  );
}

const BOX = moderateScale(isTablet ? 14 : 22);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, minHeight: 44 },
  disabled: { opacity: 0.4 },
  box: {
    alignItems: 'center',
    borderColor: colors.dimGray,
    borderRadius: 4,
    borderWidth: 1.5,
    height: BOX,
    justifyContent: 'center',
    width: BOX,
  },
  boxTicked: { backgroundColor: colors.OldPink, borderColor: colors.OldPink },
  round: { borderRadius: BOX / 2 },
  roundTicked: { backgroundColor: colors.primarySky, borderColor: colors.primarySky },
  tick: {
    borderBottomWidth: 2,
    borderColor: colors.primaryWhite,
    borderRightWidth: 2,
    height: BOX * 0.5,
    marginTop: -BOX * 0.12,
    transform: [{ rotate: '45deg' }],
    width: BOX * 0.28,
  },
  title: { color: colors.dimGray, flex: 1, fontFamily: fonts.medium, fontSize: size.title },
  titleTicked: { color: colors.secondaryBlue },
  capitals: { textTransform: 'uppercase' },
});

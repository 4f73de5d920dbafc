/*
 * Draws a row of a marker and a title that can be pressed as a whole. The row keeps no state and
 * `onToggle` carries no value, so the owner must know which entry is meant and pass the new
 * `isChecked` back.
 */
import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Touchable } from '../Touchable';
import { pressOnSpace } from './pressOnSpace';
import { TickBox } from './TickBox';

type CheckboxListItemProps = {
  title: string;
  isChecked: boolean;
  onToggle: () => void;
  /**
   * Also leaves out what `pressOnSpace` gives, as that is spread in apart from the `disabled`
   * prop; spreading false adds nothing.
   */
  disabled?: boolean;
  /** A round marker in place of the box. */
  round?: boolean;
  /**
   * Changes only how the title is drawn; the accessibility label keeps the title as it was given.
   */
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
      <TickBox checked={isChecked} round={round} />
      <Text
        numberOfLines={2}
        style={[styles.title, round && isChecked && styles.titleTicked, capitals && styles.capitals]}
      >
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * `titleTicked` is used only for round rows, so a ticked row with a box keeps the grey title.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, minHeight: 44 },
  disabled: { opacity: 0.4 },
  title: { color: colors.dimGray, flex: 1, fontFamily: fonts.medium, fontSize: size.title },
  titleTicked: { color: colors.secondaryBlue },
  capitals: { textTransform: 'uppercase' },
});

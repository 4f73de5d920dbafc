/*
 * Draws a box that is either ticked or empty, with optional content beside it. It keeps no state:
 * a press hands `onChange` the opposite of `checked`, and the box looks different only once its
 * owner renders it with the new value. The children stand outside the `Pressable`, so a press on
 * them does not toggle the box.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { pressOnSpace } from './pressOnSpace';

type CheckBoxProps = {
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** What a screen reader calls it. */
  label: string;
  /** Fills the box when it is ticked. */
  color?: string;
  /** Stands beside the box; links in it stay links. */
  children?: ReactNode;
};

export function CheckBox({ checked, onChange, label, color = colors.OldPink, children }: CheckBoxProps) {
  // Shared by the press and by `pressOnSpace`, so both report the same value: true while `checked`
  // is false.
  const toggle = () => onChange(!checked);

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityLabel={label}
        aria-checked={checked}
        hitSlop={10}
        onPress={toggle}
        {...pressOnSpace(toggle)}
        style={[styles.box, checked && { backgroundColor: color, borderColor: color }]}
      >
        {checked && <View style={styles.tick} />}
      </Pressable>
      {children}
    </View>
  );
}

/**
 * The tick is an empty view with only its right and bottom borders, turned by 45 degrees. Within
 * its 2 wide borders the box has 18 left, so a margin of 6 centres the 6 wide tick.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  box: { borderColor: colors.OldPink, borderRadius: 4, borderWidth: 2, height: 22, width: 22 },
  tick: {
    borderColor: colors.primaryWhite,
    borderBottomWidth: 2,
    borderRightWidth: 2,
    height: 12,
    marginLeft: 6,
    marginTop: 1,
    transform: [{ rotate: '45deg' }],
    width: 6,
  },
});

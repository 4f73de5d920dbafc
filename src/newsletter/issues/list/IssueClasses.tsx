/*
 * Joins the levels of all classes into one text and folds it to two lines until it is pressed. The
 * spoken label carries the full text even while folded.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { studentClassLevel } from '@/core/text/classes';
import { colors, fonts, size } from '@/core/theme';

/** The classes that an issue is for. Two lines of them; a press shows them all. */
export function IssueClasses({ classes }: { classes: readonly string[] }) {
  // Each card has its own state, so opening one leaves the others folded.
  const [open, setOpen] = useState(false);
  const text = classes.map((value) => studentClassLevel(value, true)).join(', ');

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Class ${text}`}
      aria-expanded={open}
      onPress={() => setOpen(!open)}
      style={styles.box}
    >
      <Text numberOfLines={open ? undefined : 2} style={styles.text}>
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  text: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description, textAlign: 'right' },
});

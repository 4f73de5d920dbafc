/*
 * Shows the notice about the publishers' logos with a button beneath that opens and closes it. One
 * flag drives both the line limit and the button's label, so the two cannot disagree.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

const TEXT =
  'The logos featured herein are proprietary trademarks belonging to their respective publication houses. Zentrovia neither possesses nor asserts any ownership, control, or authorization over the Intellectual Property represented by these logos. Any reference to, or use of, these logos is made strictly for identification and informational purposes, without the intention of infringing upon the rightful ownership or Intellectual Property rights of the respective publication houses.';

/** Whom the publishers' logos belong to: two lines, or all of it. */
export function LogoDisclaimer() {
  // Kept in the component, so the notice is short again whenever it is mounted anew.
  const [open, setOpen] = useState(false);

  // An undefined `numberOfLines` lifts the limit, while 2 cuts the text after the second line.
  return (
    <View>
      <Text numberOfLines={open ? undefined : 2} style={styles.text}>
        {TEXT}
      </Text>
      <Pressable accessibilityRole="button" hitSlop={8} onPress={() => setOpen(!open)} style={styles.toggle}>
        <Text style={styles.label}>{open ? 'Read less' : 'Read more'}</Text>
      </Pressable>
    </View>
  );
}

/**
 * `flex-start` keeps the button as wide as its label instead of the whole row; its `hitSlop`
 * widens the touch area by 8 on each side.
 */
const styles = StyleSheet.create({
  text: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.mediumText },
  toggle: { alignSelf: 'flex-start' },
  label: { color: colors.secondaryBlue, fontFamily: fonts.medium, fontSize: size.mediumText },
});

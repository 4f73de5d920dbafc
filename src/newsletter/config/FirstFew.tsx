import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';

type FirstFewProps = {
  count: number;
  /** How many of them the children show. */
  shown: number;
  children: ReactNode;
};

/** The first of several, and how many others there are. */
export const FirstFew = ({ count, shown, children }: FirstFewProps) => (
  <View style={styles.row}>
    {children}
    {count > shown && (
      <View style={styles.badge}>
        <Text style={styles.others}>+{count - shown}</Text>
      </View>
    )}
  </View>
);

const DIAMETER = moderateScale(24);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  badge: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    borderRadius: DIAMETER / 2,
    height: DIAMETER,
    justifyContent: 'center',
    minWidth: DIAMETER,
  },
  others: { color: colors.primaryWhite, fontFamily: fonts.medium, fontSize: size.smallText },
});

/*
 * Draws three fixed pills in one colour, the first of them filled as if chosen; none of them
 * reacts to a press.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

/**
 * Later styles win: each pill gets coloured text and border, then the first one's text turns white
 * on a background of that colour.
 */
export function SamplePills({ color }: { color: string }) {
  return (
    <View style={styles.row}>
      {['Top 10', 'Top 20', 'Top 50'].map((label, index) => (
        <Text
          key={label}
          style={[
            styles.pill,
            { borderColor: color, color },
            index === 0 && { ...styles.chosen, backgroundColor: color },
          ]}
        >
          {label}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: 16, paddingVertical: 8 },
  pill: {
    borderRadius: 20,
    borderWidth: 1,
    fontFamily: fonts.medium,
    fontSize: size.title,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  chosen: { color: colors.primaryWhite },
});

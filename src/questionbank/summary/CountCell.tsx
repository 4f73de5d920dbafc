import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';
import type { Column } from './CountTable';

type CountCellProps<Row> = Column<Row> & { row: Row; name: string };

export function CountCell<Row>({ title, share = 1, cellOf, open, row, name }: CountCellProps<Row>) {
  const value = cellOf(row) ?? 0;
  return (
    <View role="cell" style={[styles.cell, { flex: share }]}>
      {open ? (
        <Touchable
          accessibilityRole="link"
          accessibilityLabel={`${title} of ${name}: ${value}`}
          onPress={() => open(row)}
          style={styles.link}
        >
          <Text style={[styles.text, styles.count]}>{value}</Text>
        </Touchable>
      ) : (
        <Text style={styles.text}>{value}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { justifyContent: 'center', paddingHorizontal: moderateScale(4), paddingVertical: 4 },
  link: { flex: 1, justifyContent: 'center' },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'center' },
  count: { color: colors.buttonColor, fontFamily: fonts.bold },
});

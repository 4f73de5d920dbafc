import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { type Column, NAME_WIDTH, SCORE, WIDTH } from './columns';
import type { Direction } from './sortDataByTotalScore';

type HeaderRowProps = {
  columns: readonly Column[];
  direction: Direction | undefined;
  onSort: () => void;
  hasView: boolean;
};

/** The titles of the results; a press on the score's sorts them by it. */
export const HeaderRow = ({ columns, direction, onSort, hasView }: HeaderRowProps) => (
  <View role="row" style={styles.row}>
    <Title text="Name" width={NAME_WIDTH} />
    {columns.map(({ title, width }) =>
      title === SCORE ? (
        <View key={title} role="columnheader" {...{ 'aria-sort': direction ?? 'none' }} style={{ width }}>
          <Touchable onPress={onSort} style={styles.sort}>
            <Text style={styles.title}>{title}</Text>
            <AppIcon name={direction === 'ascending' ? 'Up' : 'Down'} size={12} color={colors.primaryWhite} />
          </Touchable>
        </View>
      ) : (
        <Title key={title} text={title} width={width} />
      ),
    )}
    {hasView && <Title text="View" width={WIDTH} />}
  </View>
);

const Title = ({ text, width }: { text: string; width: number }) => (
  <View role="columnheader" style={[styles.cell, { width }]}>
    <Text style={styles.title}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', backgroundColor: colors.OldPink, flexDirection: 'row', minHeight: 48 },
  cell: { paddingHorizontal: moderateScale(8) },
  title: { color: colors.primaryWhite, flexShrink: 1, fontFamily: fonts.semibold, fontSize: size.description },
  sort: { alignItems: 'center', flexDirection: 'row', gap: 6, minHeight: 48, paddingHorizontal: moderateScale(8) },
});

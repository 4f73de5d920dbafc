/*
 * Draws one line with a sort control on the left and a candidate's rounded score on the right. It
 * holds no sort state: the direction comes in from outside, and a press only calls `onSort`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SCORE } from '@/assessment/results/appeared/columns';
import type { Direction } from '@/assessment/results/appeared/sortDataByTotalScore';
import { rounded } from '@/core/text/rounded';
import { colors, fonts, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

/**
 * An undefined `direction` gives the `Down` arrow, just as a descending one does; only 'ascending'
 * turns it `Up`. The arrow therefore can't tell an unsorted list from one with the best first.
 */
type ScoreLineProps = { score: number; direction: Direction | undefined; onSort: () => void };

/** A press on the label sorts all candidates by their score. */
export const ScoreLine = ({ score, direction, onSort }: ScoreLineProps) => (
  <View style={styles.line}>
    <Touchable accessibilityLabel={`Sort by ${SCORE}`} hitSlop={10} onPress={onSort} style={styles.sort}>
      <Text style={styles.label}>{SCORE}</Text>
      <AppIcon name={direction === 'ascending' ? 'Up' : 'Down'} size={10} color={colors.buttonColor} />
    </Touchable>
    <Text style={styles.score}>{rounded(score)}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  sort: { alignItems: 'center', flexDirection: 'row', gap: 6 },
  label: { color: colors.buttonColor, fontFamily: fonts.medium, fontSize: size.description },
  score: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description },
});

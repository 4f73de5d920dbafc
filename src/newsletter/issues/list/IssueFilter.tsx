/*
 * Puts two choice fields side by side, one for the class and one for the period. Neither keeps a
 * choice: the current values come from `useIssues`, and a selection goes straight back to it.
 */
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { periods } from '../../periods';
import type { useIssues } from './useIssues';

/**
 * Picked from the hook's return type, so renaming one of these fields there shows up here as a
 * type error.
 */
type IssueFilterProps = Pick<
  ReturnType<typeof useIssues>,
  'period' | 'choosePeriod' | 'studentClass' | 'classChoices' | 'chooseClass'
>;

/**
 * A value that isn't among the choices becomes null, which leaves the field without a selection.
 * The chosen period is looked up in `periods` again, so `choosePeriod` gets a value from that list
 * or an empty text.
 */
export const IssueFilter = ({ period, choosePeriod, studentClass, classChoices, chooseClass }: IssueFilterProps) => (
  <View style={styles.row}>
    <View style={styles.field}>
      <ChoiceField
        label="Class"
        hideLabel
        choices={classChoices}
        selected={classChoices.find(({ value }) => value === studentClass) ?? null}
        onSelect={({ value }) => chooseClass(value)}
        placeholder="Select Type"
      />
    </View>
    <View style={styles.field}>
      <ChoiceField
        label="Period"
        hideLabel
        choices={periods}
        selected={periods.find(({ value }) => value === period) ?? null}
        onSelect={(choice) => choosePeriod(periods.find(({ value }) => value === choice.value)?.value ?? '')}
        placeholder="Select Type"
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(10), padding: moderateScale(12) },
  field: { flex: 1 },
});

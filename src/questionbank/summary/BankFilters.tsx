import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { transformClassName } from '@/core/text/classes';
import { moderateScale } from '@/core/theme';
import { FilterChoice, type FilterSource } from './FilterChoice';
import { EVERY, type useBankFilter } from './useBankFilter';

type Names = FilterSource & { names: readonly string[] | undefined };

type BankFiltersProps = {
  filter: ReturnType<typeof useBankFilter>;
  classes: Names;
  /** Of the chosen class. */
  subjects: Names;
  /** A further choice, which has a line of its own. */
  children?: ReactNode;
};

/** Where there is only one, it is all there is. */
function choicesOf(names: Names['names'], every: string, labelOf = (name: string) => name) {
  const choices = names?.map((name) => ({ value: name, label: labelOf(name) }));
  return choices && choices.length > 1 ? [{ value: EVERY, label: every }, ...choices] : choices;
}

/** Narrows a list to a class and a subject. */
export const BankFilters = ({ filter, classes, subjects, children }: BankFiltersProps) => (
  <View style={styles.bar}>
    <View style={styles.choice}>
      <FilterChoice
        label="Class"
        source={classes}
        choices={choicesOf(classes.names, 'All Classes', transformClassName)}
        value={filter.className}
        known={transformClassName(filter.className)}
        onChange={filter.chooseClass}
      />
    </View>
    <View style={styles.choice}>
      <FilterChoice
        label="Subject"
        source={subjects}
        choices={choicesOf(subjects.names, 'All Subjects')}
        value={filter.subject}
        known={filter.subject}
        onChange={filter.chooseSubject}
      />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(10), padding: moderateScale(12) },
  choice: { flexBasis: '41%', flexGrow: 1 },
});

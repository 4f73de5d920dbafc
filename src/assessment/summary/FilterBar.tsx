import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { TextField } from '@/ui/form/TextField';
import { classChoices, subjectsOf } from '../choices';
import { SessionField } from '../SessionField';
import type { Summary } from './useSummary';
import type { useTaught } from './useTaught';

type FilterBarProps = {
  summary: Summary;
  taught: ReturnType<typeof useTaught>;
  /** A school also searches by name. */
  isSchool: boolean;
};

const modes = [
  { value: 'faculty', label: 'Search by Faculty' },
  { value: 'candidate', label: 'Search by Candidate' },
] as const;

export function FilterBar({ summary, taught, isSchool }: FilterBarProps) {
  const { filter, changeFilter, mode } = summary;
  const { entries, subjects: all, loaded, notice } = taught;
  const classes = classChoices(entries);
  const subjects = subjectsOf(filter.studentClass, entries, all);
  // A subject still counts where the class does not have it.
  const other = all.find(({ id }) => id === filter.subjectId);
  const subject =
    subjects.find(({ value }) => value === filter.subjectId) ??
    (other ? { value: other.id, label: other.name } : subjects[0]);

  return (
    <View style={styles.bar}>
      {mode === 'faculty' && (
        <>
          <View style={styles.choice}>
            <ChoiceField
              label="Class"
              hideLabel
              choices={loaded ? classes : null}
              notice={notice}
              selected={classes.find(({ value }) => value === filter.studentClass) ?? null}
              onSelect={({ value }) => changeFilter({ studentClass: value })}
              placeholder="All"
            />
          </View>
          <View style={styles.choice}>
            <ChoiceField
              label="Subject"
              hideLabel
              choices={loaded ? subjects : null}
              notice={notice}
              selected={subject ?? null}
              onSelect={({ value }) => changeFilter({ subjectId: value })}
              placeholder="All"
            />
          </View>
          <View style={styles.line}>
            <SessionField />
          </View>
        </>
      )}
      {isSchool && (
        <>
          <View style={styles.line}>
            <ChoiceField
              label="Search by"
              hideLabel
              choices={modes}
              selected={modes.find(({ value }) => value === mode) ?? null}
              onSelect={({ value }) => summary.changeMode(value === 'candidate' ? 'candidate' : 'faculty')}
              placeholder=""
            />
          </View>
          <View style={styles.line}>
            <TextField
              autoCorrect={false}
              enterKeyHint="search"
              placeholder={`Search for ${mode}`}
              value={summary.text}
              onChangeText={summary.setText}
            />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: moderateScale(10),
    paddingBottom: moderateScale(12),
  },
  choice: { flexBasis: '41%', flexGrow: 1 },
  line: { flexBasis: '100%' },
});

import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { type Choice, ChoiceField } from '@/ui/form/ChoiceField';
import { SessionField } from '../../SessionField';

type FiltersProps = { subjects: Choice[]; subjectId: string; onSubject: (id: string) => void };

export const Filters = ({ subjects, subjectId, onSubject }: FiltersProps) => (
  <View style={styles.row}>
    <View style={styles.subject}>
      <ChoiceField
        label="Subject"
        hideLabel
        choices={subjects}
        selected={subjects.find(({ value }) => value === subjectId) ?? null}
        onSelect={({ value }) => onSubject(value)}
        placeholder="All"
      />
    </View>
    <View style={styles.session}>
      <SessionField />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(12) },
  subject: { flex: 2 },
  session: { flex: 3 },
});

import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { type Choice, ChoiceField } from '@/ui/form/ChoiceField';

type FiltersProps = { subjects: Choice[]; subjectId: string; onSubject: (id: string) => void };

const session: Choice = { value: '2024-25', label: 'Session 2024-25' };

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
      <ChoiceField
        label="Session"
        hideLabel
        choices={[session]}
        selected={session}
        onSelect={() => {}}
        placeholder=""
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(12) },
  subject: { flex: 2 },
  session: { flex: 3 },
});

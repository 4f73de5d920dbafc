import { StyleSheet, View } from 'react-native';
import { SwitchRow } from '@/ui/form/SwitchRow';
import { TextField } from '@/ui/form/TextField';
import type { Marks, MarksErrors } from '../values';
import { FormCard } from './FormCard';

type MarksCardProps = {
  value: Marks;
  /** Gets only what has changed. */
  onChange: (part: Partial<Marks>) => void;
  errors: MarksErrors;
};

/** A keyboard may have a comma where the backend takes a point. */
const withPoint = (text: string) => text.replace(',', '.');

/** What an answer counts. */
export const MarksCard = ({ value, onChange, errors }: MarksCardProps) => (
  <FormCard title="Marks Configuration">
    <TextField
      label="Right Answer"
      required
      inputMode="decimal"
      value={value.correctAnswer}
      onChangeText={(text) => onChange({ correctAnswer: withPoint(text) })}
      error={errors.correctAnswer}
    />
    <SwitchRow label="Negative Marking" on={value.negative} onChange={(negative) => onChange({ negative })} />
    {value.negative && (
      <View style={styles.pair}>
        <View style={styles.half}>
          <TextField
            label="Wrong Answer"
            inputMode="decimal"
            value={value.wrongAnswer}
            onChangeText={(text) => onChange({ wrongAnswer: withPoint(text) })}
            error={errors.wrongAnswer}
          />
        </View>
        <View style={styles.half}>
          <TextField
            label="Skipped Answer"
            inputMode="decimal"
            value={value.skippedAnswer}
            onChangeText={(text) => onChange({ skippedAnswer: withPoint(text) })}
            error={errors.skippedAnswer}
          />
        </View>
      </View>
    )}
  </FormCard>
);

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});

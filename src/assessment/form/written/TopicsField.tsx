import { StyleSheet, View } from 'react-native';
import { FormField } from '@/ui/form/FormField';
import { TextField } from '@/ui/form/TextField';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { RoundedButton } from '@/ui/RoundedButton';
import type { Topic } from '../values';
import { TopicsModal } from './TopicsModal';
import { useTopics } from './useTopics';

type TopicsFieldProps = {
  instituteId: string | undefined;
  /** Without one class and a subject there are no topics to choose from. */
  studentClass: string | undefined;
  subjectId: string | undefined;
  chosen: Topic[];
  onChange: (topics: Topic[]) => void;
  error?: string;
};

/** How many topics an assessment covers, and the way to choose them. */
export function TopicsField({ instituteId, studentClass, subjectId, chosen, onChange, error }: TopicsFieldProps) {
  const { topics, isOpen, busy, open, close } = useTopics();

  return (
    <FormField label="Topics for Assessment" error={error}>
      <View style={styles.row}>
        <View style={styles.count}>
          <TextField readOnly accessibilityLabel="Topics for Assessment" value={String(chosen.length)} />
        </View>
        <RoundedButton
          label="Select Topics"
          disabled={!studentClass || !subjectId}
          onPress={() => studentClass && subjectId && open({ instituteId, studentClass, subjectId })}
        />
      </View>
      <TopicsModal
        // Ticks are worth nothing for another list.
        key={`${studentClass} ${subjectId}`}
        isVisible={isOpen}
        topics={topics}
        chosen={chosen}
        onConfirm={onChange}
        onClose={close}
      />
      <OverlayLoader visible={busy} />
    </FormField>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  count: { width: 80 },
});

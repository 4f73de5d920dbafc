import { StyleSheet, View } from 'react-native';
import { FormField } from '@/ui/form/FormField';
import { TextField } from '@/ui/form/TextField';
import { RoundedButton } from '@/ui/RoundedButton';

type TopicCountProps = {
  label: string;
  count: number;
  error?: string;
  buttonLabel: string;
  disabled: boolean;
  onPress: () => void;
};

/** How many topics have been chosen, beside the button that offers them. */
export const TopicCount = ({ label, count, error, buttonLabel, disabled, onPress }: TopicCountProps) => (
  <FormField label={label} error={error}>
    <View style={styles.row}>
      <View style={styles.count}>
        <TextField readOnly accessibilityLabel={label} value={String(count)} />
      </View>
      <RoundedButton label={buttonLabel} disabled={disabled} onPress={onPress} />
    </View>
  </FormField>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  count: { width: 80 },
});

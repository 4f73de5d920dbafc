import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { type Choice, ChoiceField } from '@/ui/form/ChoiceField';
import { useClassChoices } from '../../feed/useClassChoices';

/** Stands for every class; no class has its value. */
const all: Choice = { value: '', label: 'All' };

type ClassFilterProps = { selected: Choice | null; onSelect: (studentClass: Choice) => void };

export function ClassFilter({ selected, onSelect }: ClassFilterProps) {
  const { choices, notice } = useClassChoices();

  return (
    <View style={styles.place}>
      <ChoiceField
        label="Class"
        hideLabel
        choices={choices && [all, ...choices]}
        notice={notice}
        selected={selected}
        onSelect={onSelect}
        placeholder="Select Class"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-end', padding: moderateScale(12), paddingBottom: 0, width: '50%' },
});

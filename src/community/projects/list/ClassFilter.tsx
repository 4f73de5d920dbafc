import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { moderateScale } from '@/core/theme';
import { type Choice, ChoiceField } from '@/ui/form/ChoiceField';
import { getEnableClassList } from '../../feed/api';

/** Stands for every class; no class has its value. */
const all: Choice = { value: '', label: 'All' };

type ClassFilterProps = { selected: Choice | null; onSelect: (studentClass: Choice) => void };

export function ClassFilter({ selected, onSelect }: ClassFilterProps) {
  const { data, failed, reload } = useLoad(['enabled classes'], getEnableClassList);
  const classes = data?.map(({ name, description }) => ({ value: name, label: description ?? name }));

  return (
    <View style={styles.place}>
      <ChoiceField
        label="Class"
        hideLabel
        choices={classes ? [all, ...classes] : null}
        notice={failed && !data ? { text: 'The classes could not be loaded.', onRetry: reload } : undefined}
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

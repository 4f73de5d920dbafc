import { View } from 'react-native';
import { CheckboxListItem } from '@/ui/form/CheckboxListItem';

type FilterTicksProps = {
  names: readonly string[];
  chosen: readonly string[];
  /** They make room for others in a moment. */
  outdated: boolean;
  toggle: (name: string) => void;
};

export const FilterTicks = ({ names, chosen, outdated, toggle }: FilterTicksProps) => (
  <View>
    {names.map((name) => (
      <CheckboxListItem
        key={name}
        title={name}
        isChecked={chosen.includes(name)}
        disabled={outdated}
        onToggle={() => toggle(name)}
      />
    ))}
  </View>
);

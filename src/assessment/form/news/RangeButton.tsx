import { StyleSheet, Text } from 'react-native';
import { colors } from '@/core/theme';
import { FormField, fieldBox, fieldText, lockedBox } from '@/ui/form/FormField';
import { AppIcon } from '@/ui/icons/AppIcon';
import { type DayRange, defaultRange, rangeLabel } from '@/ui/range/dayRange';
import { Touchable } from '@/ui/Touchable';

type RangeButtonProps = { range: DayRange | null; locked: boolean; error?: string; onPress: () => void };

/** Shows the days that the news are from, and leads on to the questions. */
export function RangeButton({ range, locked, error, onPress }: RangeButtonProps) {
  const label = rangeLabel(range ?? defaultRange());

  return (
    <FormField label="Set News Date Range" required error={error}>
      <Touchable
        accessibilityLabel={`Set News Date Range: ${label}`}
        disabled={locked}
        onPress={onPress}
        style={[styles.box, locked && lockedBox]}
      >
        <Text style={[styles.text, locked && styles.locked]}>{label}</Text>
        <AppIcon name="Date" size={18} color={locked ? colors.silver : colors.OldPink} />
      </Touchable>
    </FormField>
  );
}

const styles = StyleSheet.create({
  box: { ...fieldBox, alignItems: 'center', flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  text: { ...fieldText, flex: 1 },
  locked: { color: colors.primaryGrey },
});

import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { toggled } from '@/core/toggled';
import { AppIcon } from '../icons/AppIcon';
import type { NoticeProps } from '../Notice';
import { RoundedButton } from '../RoundedButton';
import { Touchable } from '../Touchable';
import { CheckboxListItem } from './CheckboxListItem';
import { ChoiceBox } from './ChoiceBox';
import type { Choice } from './ChoiceField';
import { ChoiceSheet } from './ChoiceSheet';
import { FormField, type FormFieldProps } from './FormField';

type ChipsFieldProps = FormFieldProps & {
  label: string;
  /** Only screen readers are told the label. */
  hideLabel?: boolean;
  /** Null while they are being loaded. */
  choices: readonly Choice[] | null;
  /** Why there are none, said in the open list. */
  notice?: NoticeProps;
  /** The values, in the order they were chosen in. */
  selected: readonly string[];
  onChange: (selected: string[]) => void;
  placeholder: string;
  /** Without it the list cannot be searched. */
  searchPlaceholder?: string;
  /** Shows what is chosen, and takes no change. */
  locked?: boolean;
  /** The chips show the values, and not their labels. */
  showValues?: boolean;
  /** Names what is chosen but not, or not yet, among the choices. */
  known?: readonly Choice[];
};

/** Several choices, each a chip that a press takes away again. */
export function ChipsField({
  label,
  hideLabel = false,
  required,
  error,
  choices,
  notice,
  selected,
  onChange,
  placeholder,
  searchPlaceholder,
  locked = false,
  showValues = false,
  known = [],
}: ChipsFieldProps) {
  const [open, setOpen] = useState(false);
  const labelOf = (value: string) =>
    (!showValues && [...(choices ?? []), ...known].find((choice) => choice.value === value)?.label) || value;
  const toggle = (value: string) => onChange(toggled(selected, value));

  return (
    <FormField label={hideLabel ? undefined : label} required={required} error={error}>
      <ChoiceBox label={label} placeholder={placeholder} locked={locked} onPress={() => setOpen(true)} />
      {selected.length > 0 && (
        <View style={styles.chips}>
          {selected.map((value) => (
            <Touchable
              key={value}
              accessibilityLabel={`Remove ${labelOf(value)}`}
              disabled={locked}
              onPress={() => toggle(value)}
              style={styles.chip}
            >
              <Text style={styles.chipLabel}>{labelOf(value)}</Text>
              {!locked && <AppIcon name="Close_Bold" size={10} color={colors.buttonColor} />}
            </Touchable>
          ))}
        </View>
      )}
      <ChoiceSheet
        visible={open}
        title={label}
        items={choices}
        notice={notice}
        labelOf={(choice) => choice.label}
        keyOf={(choice) => choice.value}
        searchPlaceholder={searchPlaceholder}
        renderItem={({ value, label: title }) => (
          <CheckboxListItem title={title} isChecked={selected.includes(value)} onToggle={() => toggle(value)} />
        )}
        onClose={() => setOpen(false)}
      >
        <RoundedButton label="Done" onPress={() => setOpen(false)} style={styles.done} />
      </ChoiceSheet>
    </FormField>
  );
}

const styles = StyleSheet.create({
  done: { flexGrow: 0 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 },
  chip: {
    alignItems: 'center',
    backgroundColor: colors.lightBlue,
    borderRadius: 18,
    flexDirection: 'row',
    gap: 8,
    maxWidth: '100%',
    minHeight: 36,
    paddingHorizontal: 14,
    paddingVertical: 6,
  },
  chipLabel: { color: colors.primaryBlack, flexShrink: 1, fontFamily: fonts.regular, fontSize: size.description },
});

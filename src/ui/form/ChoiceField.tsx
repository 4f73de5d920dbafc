import { useState } from 'react';
import type { NoticeProps } from '../Notice';
import { ChoiceBox } from './ChoiceBox';
import { ChoiceList } from './ChoiceList';
import { FormField, type FormFieldProps } from './FormField';

export type Choice = {
  value: string;
  label: string;
  /** Stands at the right in the open list. */
  note?: string;
};

type ChoiceFieldProps = FormFieldProps & {
  label: string;
  /** Only screen readers are told the label. */
  hideLabel?: boolean;
  /** Null while they are being loaded. */
  choices: readonly Choice[] | null;
  /** Why there are none, said in the open list. */
  notice?: NoticeProps;
  selected: Choice | null;
  onSelect: (choice: Choice) => void;
  placeholder: string;
  /** Without it the list cannot be searched. */
  searchPlaceholder?: string;
  /** Shows the choice, and takes no other. */
  locked?: boolean;
};

/** Shows what is chosen; a press opens the list. */
export function ChoiceField({
  label,
  hideLabel = false,
  required,
  error,
  choices,
  notice,
  selected,
  onSelect,
  placeholder,
  searchPlaceholder,
  locked = false,
}: ChoiceFieldProps) {
  const [open, setOpen] = useState(false);

  return (
    <FormField label={hideLabel ? undefined : label} required={required} error={error}>
      <ChoiceBox
        label={label}
        text={selected?.label}
        placeholder={placeholder}
        locked={locked}
        onPress={() => setOpen(true)}
      />
      <ChoiceList
        visible={open}
        title={label}
        items={choices}
        notice={notice}
        labelOf={(choice) => choice.label}
        noteOf={(choice) => choice.note}
        keyOf={(choice) => choice.value}
        selected={selected?.value}
        searchPlaceholder={searchPlaceholder}
        onSelect={(choice) => {
          setOpen(false);
          onSelect(choice);
        }}
        onClose={() => setOpen(false)}
      />
    </FormField>
  );
}

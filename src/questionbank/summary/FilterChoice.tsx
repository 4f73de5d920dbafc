import { type Choice, ChoiceField } from '@/ui/form/ChoiceField';
import { notLoaded } from '@/ui/form/notLoaded';
import { EVERY } from './useBankFilter';

export type FilterSource = { failed: boolean; reload: () => unknown };

type FilterChoiceProps = {
  /** "Class", "Subject" or "Faculty". */
  label: string;
  /** What the choices come with. */
  source: FilterSource;
  /** The first of several is `EVERY`. */
  choices: readonly Choice[] | undefined;
  value: string;
  /** Names the value where it is not, or not yet, among the choices. */
  known?: string;
  onChange: (value: string) => void;
};

/** Narrows a list of the question bank. */
export function FilterChoice({ label, source, choices, value, known, onChange }: FilterChoiceProps) {
  const chosen = choices?.find((choice) => choice.value === value) ?? (value === EVERY ? choices?.[0] : undefined);
  const before = value !== EVERY && known ? { value, label: known } : null;

  return (
    <ChoiceField
      label={label}
      hideLabel
      choices={choices ?? null}
      notice={notLoaded(source, 'choices')}
      selected={chosen ?? before}
      onSelect={(choice) => onChange(choice.value)}
      placeholder={`Select ${label}`}
    />
  );
}

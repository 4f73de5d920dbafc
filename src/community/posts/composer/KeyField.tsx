import { formatStringRegex } from '@/core/text/wording';
import { ChoiceField } from '@/ui/form/ChoiceField';

type KeyFieldProps = {
  label: string;
  keys: readonly string[];
  selected: string;
  /** Without it the choice is made already. */
  onSelect?: (key: string) => void;
};

const choiceOf = (key: string) => ({ value: key, label: formatStringRegex(key).trim() });

/** A community or topic among those of a place; nothing where it has none. */
export function KeyField({ label, keys, selected, onSelect }: KeyFieldProps) {
  if (keys.length === 0) return null;
  return (
    <ChoiceField
      label={label}
      placeholder="Select Item"
      choices={keys.map(choiceOf)}
      selected={choiceOf(selected)}
      onSelect={({ value }) => onSelect?.(value)}
      locked={!onSelect}
    />
  );
}

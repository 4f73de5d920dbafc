import { lettersOnly } from '@/core/text/formRules';
import { TextField } from './TextField';

type Names = { firstName: string; lastName: string };

type NameFieldsProps = {
  names: Names;
  onChange: (change: Partial<Names>) => void;
  errors: Partial<Names>;
  /** Begins the placeholders. */
  ask?: 'Enter Your' | 'Enter';
};

/** First and last name, of letters only. */
export function NameFields({ names, onChange, errors, ask = 'Enter Your' }: NameFieldsProps) {
  return (
    <>
      <TextField
        autoComplete="given-name"
        label="First Name"
        required
        placeholder={`${ask} First Name`}
        value={names.firstName}
        onChangeText={(text) => onChange({ firstName: lettersOnly(text) })}
        error={errors.firstName}
      />
      <TextField
        autoComplete="family-name"
        label="Last Name"
        required
        placeholder={`${ask} Last Name`}
        value={names.lastName}
        onChangeText={(text) => onChange({ lastName: lettersOnly(text) })}
        error={errors.lastName}
      />
    </>
  );
}

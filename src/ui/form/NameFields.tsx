import { lettersOnly } from './formRules';
import { TextField } from './TextField';
import type { TextState } from './useForm';

type NameFieldsProps = {
  /** Any form with a first and a last name. */
  form: { text: (name: 'firstName' | 'lastName', clean: (text: string) => string) => TextState };
  /** Begins the placeholders. */
  ask?: 'Enter Your' | 'Enter';
  readOnly?: boolean;
};

/** First and last name, of letters only. */
export function NameFields({ form, ask = 'Enter Your', readOnly }: NameFieldsProps) {
  return (
    <>
      <TextField
        autoComplete="given-name"
        label="First Name"
        required
        placeholder={`${ask} First Name`}
        readOnly={readOnly}
        {...form.text('firstName', lettersOnly)}
      />
      <TextField
        autoComplete="family-name"
        label="Last Name"
        required
        placeholder={`${ask} Last Name`}
        readOnly={readOnly}
        {...form.text('lastName', lettersOnly)}
      />
    </>
  );
}

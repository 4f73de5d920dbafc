import { NameField } from './NameField';
import type { TextState } from './useForm';

type NameFieldsProps = {
  /** Any form with a first and a last name. */
  form: { text: (name: 'firstName' | 'lastName') => TextState };
  /** Begins the placeholders. */
  ask?: 'Enter Your' | 'Enter';
  readOnly?: boolean;
  /** What a name takes, where that is less than letters and blanks. */
  clean?: (text: string) => string;
};

/** First and last name, of letters only. */
export function NameFields({ form, ask = 'Enter Your', readOnly, clean }: NameFieldsProps) {
  return (
    <>
      <NameField
        autoComplete="given-name"
        label="First Name"
        required
        placeholder={`${ask} First Name`}
        readOnly={readOnly}
        clean={clean}
        {...form.text('firstName')}
      />
      <NameField
        autoComplete="family-name"
        label="Last Name"
        required
        placeholder={`${ask} Last Name`}
        readOnly={readOnly}
        clean={clean}
        {...form.text('lastName')}
      />
    </>
  );
}

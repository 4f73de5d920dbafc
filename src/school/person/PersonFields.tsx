import type { Country } from '@/ui/form/countries';
import { NameFields } from '@/ui/form/NameFields';
import { PhoneField } from '@/ui/form/PhoneField';
import { nationalNumber } from '@/ui/form/phoneNumber';
import { EmailField } from '@/ui/form/TextField';
import type { TextState } from '@/ui/form/useForm';
import { cleanName, type PersonValues, personOf } from './personRules';

type TextName = 'email' | 'firstName' | 'lastName' | 'mobile';

type PersonFieldsProps = {
  /** Any form that holds a person; `usePersonLookup` fills it. */
  form: {
    values: PersonValues;
    text: (name: TextName, clean?: (text: string) => string) => TextState;
    change: (part: { country: Country; mobile: string }) => void;
  };
  /** Begins the placeholders of the names. */
  ask: 'Enter Your' | 'Enter';
  phonePlaceholder: string;
  /** Shows somebody whose details are their own to change. */
  readOnly?: boolean;
};

/** Who somebody is: what their account says is locked, the rest is typed. */
export function PersonFields({ form, ask, phonePlaceholder, readOnly = false }: PersonFieldsProps) {
  const { known, mobile } = form.values;
  const { country: shownCountry } = personOf(form.values);
  const phoneIsKnown = readOnly || known.mobile !== undefined;
  /** What is known replaces what was typed, and what was wrong with that. */
  const text = (name: TextName, clean?: (text: string) => string) => ({
    ...form.text(name, clean),
    ...(known[name] !== undefined && { value: known[name], error: undefined }),
  });

  return (
    <>
      <EmailField
        label="Email"
        required
        placeholder="Enter Your Email Id"
        readOnly={readOnly}
        {...form.text('email')}
      />
      <NameFields
        ask={ask}
        form={{ text: (name) => text(name, cleanName) }}
        readOnly={readOnly || known.firstName !== undefined}
      />
      <PhoneField
        label="Phone Number"
        required
        placeholder={phonePlaceholder}
        inputMode="numeric"
        readOnly={phoneIsKnown}
        country={shownCountry}
        onChangeCountry={
          phoneIsKnown ? undefined : (country) => form.change({ country, mobile: nationalNumber(mobile, country) })
        }
        {...text('mobile')}
      />
    </>
  );
}

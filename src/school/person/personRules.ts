import { countryOf } from '@/ui/contact/countryListJson';
import { type Country, INDIA } from '@/ui/form/countries';
import { INDIAN_MOBILE } from '@/ui/form/formRules';
import type { KnownUser } from './api';

export type Person = { email: string; firstName: string; lastName: string; mobile: string; country: Country };

/** As it is typed; `known` is what the account of that address says, and holds over it. */
export type PersonValues = Person & { known: Partial<Person> };

export const noPerson: PersonValues = { email: '', firstName: '', lastName: '', mobile: '', country: INDIA, known: {} };

/** Whom a form names. */
export const personOf = ({ known, email, firstName, lastName, mobile, country }: PersonValues): Person => ({
  email,
  firstName,
  lastName,
  mobile,
  country,
  ...known,
});

/** What a name field keeps of the letters in it. */
export const cleanName = (text: string) => text.trimStart().slice(0, 50);

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

function emailError(email: string) {
  if (!email) return 'Please enter your email ID';
  return EMAIL.test(email) ? '' : 'Please enter a valid email';
}

function nameError(name: string, missing: string) {
  if (!name) return missing;
  return name.length < 2 ? 'Please provide minimum two characters' : '';
}

function mobileError(mobile: string, { callingCode }: Country) {
  if (!mobile) return 'Please enter phone number';
  const isValid = callingCode === INDIA.callingCode ? INDIAN_MOBILE.test(mobile) : mobile.length === 10;
  return isValid ? '' : 'Please enter a valid phone number';
}

/** `whose` begins what is missing, as "your first name". */
export const personErrors = ({ email, firstName, lastName, mobile, country }: Person, whose: '' | 'your ') => ({
  email: emailError(email),
  firstName: nameError(firstName, `Please enter ${whose}first name`),
  lastName: nameError(lastName, `Please enter ${whose}last name`),
  mobile: mobileError(mobile, country),
});

/** What an account says of a person. What no form would take is left to be typed. */
export function knownDetails(user: KnownUser | null): Partial<Person> {
  const { firstName = '', lastName = '', mobile, countryCode } = user ?? {};
  const country = countryOf(String(countryCode || INDIA.callingCode));
  const person = { email: '', firstName, lastName, mobile: String(mobile || ''), country };
  const errors = personErrors(person, '');
  return {
    ...(!errors.firstName && !errors.lastName && { firstName, lastName }),
    ...(!errors.mobile && { mobile: person.mobile, country }),
  };
}

/** As the backend takes it. */
export const personRequest = ({ country, ...person }: Person) => ({ ...person, countryCode: country.callingCode });

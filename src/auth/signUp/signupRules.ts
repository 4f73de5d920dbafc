import type { TFunction } from 'i18next';
import { emailError, phoneError, shortTextError, TOO_SHORT } from '@/core/text/formRules';
import { type Country, INDIA } from '@/ui/form/countries';

export const emptySignup = {
  firstName: '',
  lastName: '',
  mobile: '',
  email: '',
  password: '',
  termsAccepted: false,
};

export type SignupForm = typeof emptySignup & { country: Country };

/** In India the phone number alone is enough. */
export const needsEmail = (country: Country) => country.callingCode !== INDIA.callingCode;

function passwordProblem(password: string, t: TFunction) {
  if (!password) return t('passwordRequired');
  if (password.length < 5) return t('longPassword');
  return /[A-Z]/.test(password) ? '' : t('uppercase');
}

/** What is wrong with each field; an empty text where nothing is. */
export const signupErrors = (form: SignupForm, t: TFunction) => ({
  firstName: shortTextError(form.firstName, { missing: 'Please enter your first name', invalid: TOO_SHORT }),
  lastName: shortTextError(form.lastName, { missing: 'Please enter your last name', invalid: TOO_SHORT }),
  email: emailError(form.email, {
    missing: needsEmail(form.country) ? 'Please enter your email ID' : '',
    invalid: t('invalidEmail'),
  }),
  mobile: phoneError(form.mobile, form.country.callingCode),
  password: passwordProblem(form.password, t),
  termsAccepted: form.termsAccepted ? '' : 'Please accept the Terms & Conditions',
});

export const signupRequest = ({ termsAccepted, country, ...person }: SignupForm) => ({
  ...person,
  countryCode: country.callingCode,
});

import { i18n } from '@/core/i18n';
import { type Country, INDIA } from '@/ui/form/countries';
import { emailError, phoneError, shortTextError, TOO_SHORT } from '@/ui/form/formRules';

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

function passwordProblem(password: string) {
  if (!password) return i18n.t('passwordRequired');
  if (password.length < 5) return i18n.t('longPassword');
  return /[A-Z]/.test(password) ? '' : i18n.t('uppercase');
}

/** What is wrong with each field; an empty text where nothing is. */
export const signupErrors = (form: SignupForm) => ({
  firstName: shortTextError(form.firstName, { missing: 'Please enter your first name', invalid: TOO_SHORT }),
  lastName: shortTextError(form.lastName, { missing: 'Please enter your last name', invalid: TOO_SHORT }),
  email: emailError(form.email, {
    missing: needsEmail(form.country) ? 'Please enter your email ID' : '',
    invalid: i18n.t('invalidEmail'),
  }),
  mobile: phoneError(form.mobile, form.country),
  password: passwordProblem(form.password),
  termsAccepted: form.termsAccepted ? '' : 'Please accept the Terms & Conditions',
});

export const signupRequest = ({ termsAccepted, country, ...person }: SignupForm) => ({
  ...person,
  countryCode: country.callingCode,
});

import type { TFunction } from 'i18next';
import { emailError, phoneError, shortTextError, TOO_SHORT } from '@/core/text/formRules';

export type SignupForm = {
  firstName: string;
  lastName: string;
  mobile: string;
  email: string;
  password: string;
  termsAccepted: boolean;
};

export const emptySignupForm: SignupForm = {
  firstName: '',
  lastName: '',
  mobile: '',
  email: '',
  password: '',
  termsAccepted: false,
};

/** In India the phone number alone is enough. */
export const needsEmail = (callingCode: string) => callingCode !== '91';

function passwordProblem(password: string, t: TFunction) {
  if (!password) return t('passwordRequired');
  if (password.length < 5) return t('longPassword');
  return /[A-Z]/.test(password) ? '' : t('uppercase');
}

/** What is wrong with each field; an empty text where nothing is. */
export const signupErrors = (form: SignupForm, callingCode: string, t: TFunction) => ({
  firstName: shortTextError(form.firstName, { missing: 'Please enter your first name', invalid: TOO_SHORT }),
  lastName: shortTextError(form.lastName, { missing: 'Please enter your last name', invalid: TOO_SHORT }),
  email: emailError(form.email, {
    missing: needsEmail(callingCode) ? 'Please enter your email ID' : '',
    invalid: t('invalidEmail'),
  }),
  mobile: phoneError(form.mobile, callingCode),
  password: passwordProblem(form.password, t),
  terms: form.termsAccepted ? '' : 'Please accept the Terms & Conditions',
});

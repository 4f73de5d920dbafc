import { i18n } from '@/core/i18n';
import type { Country } from '@/ui/form/countries';
import { emailError, phoneError, shortTextError, TOO_SHORT } from '@/ui/form/formRules';
import type { CallbackRequest, ContactRequest } from './api';

export const emptyContact = {
  firstName: '',
  lastName: '',
  email: '',
  mobile: '',
  instituteName: '',
  designation: '',
  message: '',
};

export type ContactForm = typeof emptyContact & { country: Country };

// Each form words its mistakes in its own way.

const SHORT_NAME = 'Please provide minimum two characters';

export const contactErrors = (form: ContactForm) => ({
  firstName: shortTextError(form.firstName, { missing: 'Please enter first name', invalid: SHORT_NAME }),
  lastName: shortTextError(form.lastName, { missing: 'Please enter last name', invalid: SHORT_NAME }),
  email: emailError(form.email, { missing: 'Please enter your email ID', invalid: 'Please enter a valid email' }),
  mobile: phoneError(form.mobile, form.country),
  message: form.message ? '' : 'Please enter your message',
});

export const callbackErrors = (form: ContactForm) => ({
  firstName: shortTextError(form.firstName, { missing: 'Please enter your first name', invalid: TOO_SHORT }),
  lastName: shortTextError(form.lastName, { missing: 'Please enter your last name', invalid: TOO_SHORT }),
  email: emailError(form.email, { missing: 'Please enter your email ID', invalid: i18n.t('invalidEmail') }),
  mobile: phoneError(form.mobile, form.country),
  message: shortTextError(form.message, { missing: 'Please enter your message', invalid: TOO_SHORT }),
});

export type ContactErrors = ReturnType<typeof contactErrors>;

export const contactRequest = ({
  email,
  firstName,
  lastName,
  mobile,
  country,
  message,
}: ContactForm): ContactRequest => ({
  email,
  firstName,
  lastName,
  mobile,
  countryCode: country.callingCode,
  message,
});

export const callbackRequest = (form: ContactForm): CallbackRequest => ({
  ...contactRequest(form),
  designation: form.designation,
  instituteName: form.instituteName,
  productType: 'SPRIGAL',
  type: 'SPRIGAL',
});

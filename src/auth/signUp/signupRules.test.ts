import { countries, INDIA } from '@/ui/form/countries';
import { type SignupForm, signupErrors, signupRequest } from './signupRules';

const form: SignupForm = {
  firstName: 'Al',
  lastName: 'Rao',
  mobile: '9876543210',
  email: '',
  password: 'Abcde',
  termsAccepted: true,
  country: INDIA,
};
const ABROAD = countries.find(({ callingCode }) => callingCode === '49') ?? INDIA;

const TOO_SHORT = 'Minimum two characters are required';
const INVALID_EMAIL = 'Please enter a valid email address';
const INVALID_PHONE = 'Please enter a valid phone number';
const WEAK = 'Password: 5 characters, 1 uppercase.';

test.each<[Partial<SignupForm>, Record<string, string>]>([
  [{}, {}],
  [
    { firstName: '', lastName: '' },
    { firstName: 'Please enter your first name', lastName: 'Please enter your last name' },
  ],
  [
    { firstName: '  ', lastName: ' R ' },
    { firstName: TOO_SHORT, lastName: TOO_SHORT },
  ],
  [{ mobile: '5876543210' }, { mobile: INVALID_PHONE }],
  [{ mobile: '987654321' }, { mobile: INVALID_PHONE }],
  [
    { mobile: '', country: ABROAD },
    { mobile: 'Please enter phone number', email: 'Please enter your email ID' },
  ],
  [{ mobile: '1', email: 'al@school.in', country: ABROAD }, {}],
  [{ email: 'al+news@school.in' }, { email: INVALID_EMAIL }],
  [{ email: 'al@school.example' }, { email: INVALID_EMAIL }],
  [
    { password: '', termsAccepted: false },
    { password: 'Please enter a password', termsAccepted: 'Please accept the Terms & Conditions' },
  ],
  [{ password: 'Abcd' }, { password: WEAK }],
  [{ password: 'abcde' }, { password: WEAK }],
])('%j', (changes, expected) => {
  const errors = Object.entries(signupErrors({ ...form, ...changes }));
  expect(Object.fromEntries(errors.filter(([, error]) => error))).toEqual(expected);
});

test('what is sent', () => {
  const { termsAccepted, country, ...person } = form;
  expect(signupRequest({ ...form, country: ABROAD })).toEqual({ ...person, countryCode: '49' });
});

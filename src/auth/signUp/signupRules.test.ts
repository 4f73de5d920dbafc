import { i18n } from '@/core/i18n';
import { signupErrors } from './signupRules';

const form = {
  firstName: 'Al',
  lastName: 'Rao',
  mobile: '9876543210',
  email: '',
  password: 'Abcde',
  termsAccepted: true,
};
const ABROAD = '49';

const TOO_SHORT = 'Minimum two characters are required';
const INVALID_EMAIL = 'Please enter a valid email address';
const INVALID_PHONE = 'Please enter a valid phone number';
const WEAK = 'Password: 5 characters, 1 uppercase.';

test.each([
  [{}, '91', {}],
  [
    { firstName: '', lastName: '' },
    '91',
    { firstName: 'Please enter your first name', lastName: 'Please enter your last name' },
  ],
  [{ firstName: '  ', lastName: ' R ' }, '91', { firstName: TOO_SHORT, lastName: TOO_SHORT }],
  [{ mobile: '5876543210' }, '91', { mobile: INVALID_PHONE }],
  [{ mobile: '987654321' }, '91', { mobile: INVALID_PHONE }],
  [{ mobile: '' }, ABROAD, { mobile: 'Please enter phone number', email: 'Please enter your email ID' }],
  [{ mobile: '1', email: 'al@school.in' }, ABROAD, {}],
  [{ email: 'al+news@school.in' }, '91', { email: INVALID_EMAIL }],
  [{ email: 'al@school.example' }, '91', { email: INVALID_EMAIL }],
  [
    { password: '', termsAccepted: false },
    '91',
    { password: 'Please enter a password', terms: 'Please accept the Terms & Conditions' },
  ],
  [{ password: 'Abcd' }, '91', { password: WEAK }],
  [{ password: 'abcde' }, '91', { password: WEAK }],
])('%j with the calling code %s', (changes, callingCode, expected) => {
  const errors = Object.entries(signupErrors({ ...form, ...changes }, callingCode, i18n.t));
  expect(Object.fromEntries(errors.filter(([, error]) => error))).toEqual(expected);
});

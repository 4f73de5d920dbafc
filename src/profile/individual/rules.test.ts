import { countryListJson } from '@/ui/contact/countryListJson';
import type { IndividualProfile } from '../records';
import { birthdays, individualErrors, individualRequest, individualValues } from './rules';

const record: IndividualProfile = {
  firstName: 'Noor',
  lastName: 'Haddad',
  email: 'noor@riverbend.example',
  mobile: 9876500001,
  countryCode: 91,
  addressDetail: { country: 'Canada', state: 'Saskatchewan', city: 'Regina' },
  birthday: { date: Date.UTC(1988, 4, 17) / 1000 },
};
const values = individualValues(record);

test('a record comes back in the request as it was', () => {
  expect(values.flag).toBe(countryListJson.find(({ name }) => name === 'India')?.flag);
  expect(individualRequest(values, { id: 'photo' }, 'noor-haddad')).toEqual({
    country: 'Canada',
    state: 'Saskatchewan',
    city: 'Regina',
    mobile: '9876500001',
    countryCode: '91',
    attachmentId: 'photo',
    customUrl: 'noor-haddad',
    firstName: 'Noor',
    lastName: 'Haddad',
    email: 'noor@riverbend.example',
    birthDay: { day: 17, month: 5, year: 1988 },
  });
});

test.each([undefined, null, {}, { date: 0 }])('a birthday of %j is none, and is not sent', (birthday) => {
  const unknown = individualValues({ ...record, birthday });
  expect(unknown.birthday).toBe('');
  expect(individualRequest(unknown, null)).not.toHaveProperty('birthDay');
  expect(individualRequest(unknown, null)).not.toHaveProperty('attachmentId');
});

const INVALID_PHONE = 'Please enter a valid phone number';

test.each([
  [{}, {}],
  [{ mobile: '5876500001' }, { mobile: INVALID_PHONE }],
  [{ mobile: '' }, { mobile: INVALID_PHONE }],
  [{ mobile: '', countryCode: '1' }, { mobile: 'Please enter your phone number' }],
  [{ mobile: '5', countryCode: '' }, {}],
  // The stored one lies outside the bounds.
  [{ birthday: '1988-05-17' }, {}],
  [{ birthday: '1990-01-01' }, {}],
  [{ birthday: '1989-12-31' }, { birthday: 'Please enter a date from 01/01/1990 to 04/03/2023' }],
  [{ birthday: 'Invalid Date' }, { birthday: 'Please enter a date that exists' }],
  [
    { firstName: '', lastName: '', country: '', state: '', city: '' },
    {
      firstName: 'Please enter your first name',
      lastName: 'Please enter your last name',
      country: 'Please select your country',
      state: 'Please select your state',
      city: 'Please select your city',
    },
  ],
])('%j', (changed, expected) => {
  jest.useFakeTimers({ now: new Date(2026, 2, 4) });
  const errors = Object.entries(individualErrors({ ...values, ...changed }, values)).filter(([, text]) => text);
  expect(Object.fromEntries(errors)).toEqual(expected);
});

test('nobody is younger than three', () => {
  expect(birthdays(new Date(2026, 11, 25, 23)).latest).toBe('2023-12-25');
  expect(birthdays(new Date(2028, 1, 29)).latest).toBe('2025-03-01');
});

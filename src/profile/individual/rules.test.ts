import { countryListJson } from '@/ui/contact/countryListJson';
import type { IndividualProfile } from '../records';
import { individualErrors, individualRequest, individualValues, latestBirthday } from './rules';

const record: IndividualProfile = {
  firstName: 'Noor',
  lastName: 'Haddad',
  email: 'noor@riverbend.example',
  mobile: 9876500001,
  countryCode: '91',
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
  const errors = Object.entries(individualErrors({ ...values, ...changed })).filter(([, text]) => text);
  expect(Object.fromEntries(errors)).toEqual(expected);
});

test('nobody is younger than three', () => {
  expect(latestBirthday(new Date(2026, 11, 25, 23))).toBe('2023-12-25');
  expect(latestBirthday(new Date(2028, 1, 29))).toBe('2025-03-01');
});

import { instituteErrors, instituteRequest, instituteValues } from './rules';

const profile = {
  id: 'school',
  name: 'Riverbend School',
  email: 'office@riverbend.example',
  mobile: 9876500001,
  countryCode: '91',
  academicSession: 'April',
  board: { id: 'board', shortName: 'NBE' },
  addressDetail: { addressLine1: '12 Orchard Lane', country: 'India', state: 'Kerala', city: 'Kochi' },
  attachment: { id: 'picture' },
};
const complete = instituteValues(profile);

test('a profile is sent back as it came, without what cannot be changed', () => {
  expect(instituteRequest(complete, 'school')).toEqual({
    id: 'school',
    name: 'Riverbend School',
    mobile: '9876500001',
    countryCode: '91',
    attachmentId: '',
    academicSession: 'April',
    boardId: 'board',
    addressLine1: '12 Orchard Lane',
    addressLine2: '',
    country: 'India',
    state: 'Kerala',
    city: 'Kochi',
  });
});

const INVALID = 'Please enter a valid phone number';
test.each([
  ['91', '9876500001', ''],
  ['91', '', INVALID],
  ['91', '5876500001', INVALID],
  ['1', '5876500001', ''],
  ['1', '', 'Please enter your phone number'],
  ['1', '587650000', INVALID],
  ['', '58765000011', INVALID],
])('of a number with +%s, "%s", it says "%s"', (countryCode, mobile, error) => {
  expect(instituteErrors({ ...complete, countryCode, mobile }).mobile).toBe(error);
});

test('an empty profile is told all that it lacks', () => {
  expect(Object.values(instituteErrors(complete)).join('')).toBe('');
  expect(instituteErrors({ ...instituteValues({}), email: 'office' })).toEqual({
    academicSession: 'Please select academic session',
    boardId: 'Please select board name',
    name: 'Institution name is required',
    mobile: 'Please enter your phone number',
    email: 'Please enter a valid email',
    addressLine1: 'Please enter your address',
    country: 'Please select country',
    state: 'Please select state',
    city: 'Please select city',
  });
});

import { adminErrors, entryOf } from './adminRules';

const ruth = { email: 'ruth@school.example', firstName: 'Ruth', lastName: 'Adeyemi', mobile: '5550100103' };

test.each([
  [{}, {}],
  [
    { firstName: '', lastName: 'A' },
    { firstName: 'first name', lastName: 'Minimum two characters' },
  ],
  [
    { email: '', mobile: '' },
    { email: 'your email ID', mobile: 'Please enter phone number' },
  ],
  [
    { email: 'ruth@school', mobile: '555010010' },
    { email: 'a valid email', mobile: 'a valid phone number' },
  ],
])('an administrator with %j', (changed, expected) => {
  const wrong = Object.entries(adminErrors({ ...ruth, ...changed })).filter(([, error]) => error);
  expect(Object.fromEntries(wrong)).toEqual(
    Object.fromEntries(Object.entries(expected).map(([name, text]) => [name, expect.stringContaining(text)])),
  );
});

test.each([
  ['a known person', { ...ruth, mobile: 5550100103 }, { ...ruth, locked: true }],
  ['one without a phone number', { ...ruth, mobile: 0 }, { ...ruth, mobile: '', locked: false }],
  ['nobody', null, { email: ruth.email, firstName: '', lastName: '', mobile: '', locked: false }],
])('the address of %s', (_, known, expected) => {
  expect(entryOf(ruth.email, known)).toEqual(expected);
});

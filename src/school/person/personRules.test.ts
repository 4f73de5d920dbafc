import { INDIA } from '@/ui/form/countries';
import { knownDetails, noPerson, personErrors } from './personRules';

const france = { code: 'FR', callingCode: '33', name: 'France' };

test.each([
  ['9876543210', INDIA, true],
  ['987654321', INDIA, false],
  ['5876543210', INDIA, false],
  ['5876543210', france, true],
  ['58765432', france, false],
])('%s with the code of %j', (mobile, country, isValid) => {
  expect(personErrors({ ...noPerson, mobile, country }, '').mobile === '').toBe(isValid);
});

test('what an account lacks, or has in a form that is refused, is left to be typed', () => {
  const name = { firstName: 'Noor', lastName: 'Haddad' };
  expect(knownDetails({ ...name, mobile: 0 })).toEqual(name);
  expect(knownDetails({ firstName: 'Noor', mobile: 5876543210, countryCode: 33 })).toEqual({
    mobile: '5876543210',
    country: france,
  });
});

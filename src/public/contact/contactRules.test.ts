import { INDIA } from '@/ui/form/countries';
import { callbackErrors, callbackRequest, contactErrors, emptyContact } from './contactRules';

const filled = {
  ...emptyContact,
  firstName: 'Asha',
  lastName: 'Rao',
  email: 'asha@school.in',
  mobile: '9876500001',
  message: 'Hello',
  country: INDIA,
};
const abroad = { ...INDIA, callingCode: '49' };

test.each([
  // changes, what "Contact Us" says, what "Request a Callback" says
  [{}, {}, {}],
  [
    { firstName: '', lastName: 'R' },
    { firstName: 'Please enter first name', lastName: 'Please provide minimum two characters' },
    { firstName: 'Please enter your first name', lastName: 'Minimum two characters are required' },
  ],
  [{ email: 'asha' }, { email: 'Please enter a valid email' }, { email: 'Please enter a valid email address' }],
  [{ message: ' ' }, {}, { message: 'Minimum two characters are required' }],
  [{ mobile: '1', country: abroad }, {}, {}],
])('%j', (changes, contact, callback) => {
  const found = [contactErrors, callbackErrors].map((errorsOf) =>
    Object.fromEntries(Object.entries(errorsOf({ ...filled, ...changes })).filter(([, error]) => error)),
  );
  expect(found).toEqual([contact, callback]);
});

test('a request for a callback carries the calling code and what was left empty', () => {
  const { country, ...texts } = filled;
  const product = { productType: 'SPRIGAL', type: 'SPRIGAL' };
  expect(callbackRequest({ ...filled, country: abroad })).toEqual({ ...texts, countryCode: '49', ...product });
});

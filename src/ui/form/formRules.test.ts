import { INDIA } from './countries';
import { emailError, lettersOnly, phoneError, shortTextError } from './formRules';

const wording = { missing: 'missing', invalid: 'invalid' };
const shortText = (text: string) => shortTextError(text, wording);
const email = (text: string) => emailError(text, wording);
const indian = (mobile: string) => phoneError(mobile, INDIA);
const german = (mobile: string) => phoneError(mobile, { ...INDIA, callingCode: '49' });

test.each([
  [lettersOnly, "Zoë D'Souza 2nd", 'Zo DSouza nd'],
  [shortText, '', 'missing'],
  [shortText, '   ', 'invalid'],
  [shortText, ' A ', 'invalid'],
  [shortText, 'Al', ''],
  [email, '', 'missing'],
  [email, 'first.last_x-y@mail.school.info', ''],
  [email, 'asha@school.i', 'invalid'],
  [email, 'asha@school.museum', 'invalid'],
  [email, 'asha+news@school.in', 'invalid'],
  [indian, '', 'Please enter phone number'],
  [indian, '5876500001', 'Please enter a valid phone number'],
  [indian, '987650000', 'Please enter a valid phone number'],
  [indian, '9876500001', ''],
  [german, '', 'Please enter phone number'],
  [german, '1', ''],
])('%p of "%s"', (rule, text, expected) => {
  expect(rule(text)).toBe(expected);
});

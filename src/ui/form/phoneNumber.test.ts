import { type Country, countries, INDIA } from './countries';
import { readNumber } from './phoneNumber';

const countryWith = (code: string) => countries.find((each) => each.code === code) as Country;

test.each([
  // typed or pasted, where the field stands, what it keeps, and of which country
  ['98765 00001', 'IN', '9876500001', 'IN'],
  ['(98765)-00001', 'IN', '9876500001', 'IN'],
  ['+91 98765 00001', 'IN', '9876500001', 'IN'],
  ['\u202a+91 98765\u201100001\u202c', 'FR', '9876500001', 'IN'],
  ['919876500001', 'IN', '9876500001', 'IN'],
  ['098765 00001', 'IN', '9876500001', 'IN'],
  ['98765000012', 'IN', '9876500001', 'IN'],
  ['+1 (306) 555-0100', 'CA', '3065550100', 'CA'],
  ['+1 306 555 0100', 'IN', '3065550100', 'US'],
  ['+9', 'IN', '+9', 'IN'],
])('"%s" with the code of %s', (text, from, mobile, country) => {
  const entered = readNumber(text, countryWith(from), true);
  expect([entered.mobile, entered.country.code]).toEqual([mobile, country]);
});

test('a number of another country is no number where the country is fixed', () => {
  expect(readNumber('+65 9123 4567', INDIA, false)).toEqual({ country: INDIA, mobile: '+6591234567' });
});

import { countryListJson, countryOf, dialCodeOf, extractCountryCode, getFlagByPhoneCode } from './countryListJson';

test('every country is there once, by its name', () => {
  const names = countryListJson.map(({ name }) => name);
  expect(new Set(names).size).toBe(196);
  expect(new Set(countryListJson.map(({ flag }) => flag)).size).toBe(196);
  expect(names).toEqual([...names].sort());
});

test.each([
  ['1', 'Canada', 'CA'],
  ['7', 'Kazakhstan', 'KZ'],
  ['379', 'Vatican City', 'VA'],
  ['1-809, 1-829, 1-849', 'Dominican Republic', 'DO'],
  ['383', 'Kosovo', 'KS'],
  ['+91', undefined, ''],
])('the saved code %s leads to %s', (code, name, letters) => {
  const found = getFlagByPhoneCode(code);
  expect(found?.name).toBe(name);
  expect(extractCountryCode(found?.flag ?? '')).toBe(letters);
  // A phone field starts with the same country, and gives it back.
  if (found) expect(dialCodeOf(countryOf(code))).toEqual(found);
});

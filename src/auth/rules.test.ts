import { isValidEmail, passwordError } from './rules';

const TOO_SHORT = 'Password must be at least 8 characters long';
const NO_CAPITAL = 'Password must contain at least one uppercase letter';

test.each([
  [passwordError, '', 'Please enter password'],
  [passwordError, 'Sevenor', TOO_SHORT],
  [passwordError, 'eightlow', NO_CAPITAL],
  [passwordError, 'eightÉlow', NO_CAPITAL],
  [passwordError, 'eightLow', ''],
  [isValidEmail, 'office@school', false],
  [isValidEmail, 'office@school.', false],
  [isValidEmail, 'office@school.in', true],
  [isValidEmail, 'write to office@school.in please', true],
])('%p of "%s"', (rule, text, expected) => {
  expect(rule(text)).toBe(expected);
});

import { type Country, countryOfNumber, INDIA } from './countries';

/** What a phone field keeps of a number without its calling code: for India ten digits. */
export function nationalNumber(text: string, { callingCode }: Country) {
  if (callingCode !== INDIA.callingCode) return text.slice(0, 16);
  const digits = text.replace(/\D/g, '');
  // Within the country many are written with a 0 before them.
  return digits.replace(/^(91|0)(?=\d{10}$)/, '').slice(0, 10);
}

/**
 * Reads what is typed or pasted into a phone field: blanks, dashes and brackets are no part of a number, and a calling
 * code says which country it belongs to. Where that is fixed, a number of another one keeps its code, and is refused.
 */
export function readNumber(text: string, country: Country, canChange: boolean): { country: Country; mobile: string } {
  // Also the invisible marks that address books put around a number.
  const bare = text.replace(/[\s\p{Pd}\p{Ps}\p{Pe}\p{Cf}]/gu, '');
  if (!bare.startsWith('+')) return { country, mobile: nationalNumber(bare, country) };

  const own = countryOfNumber(bare, country);
  if (!own || (own !== country && !canChange)) return { country, mobile: bare.slice(0, 16) };
  return { country: own, mobile: nationalNumber(bare.slice(own.callingCode.length + 1), own) };
}

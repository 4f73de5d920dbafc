import dayjs from 'dayjs';
import type { Day } from '@/core/text/days';
import { type Country, INDIA } from './countries';

/** What a single name takes: no blanks either. */
export const nameLetters = (text: string) => text.replace(/[^a-zA-Z]/g, '');

/** What a name field takes. */
export const lettersOnly = (text: string) => text.replace(/[^a-zA-Z\s]/g, '');

const EMAIL = /^[a-zA-Z0-9._-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,4}$/;
export const INDIAN_MOBILE = /^[6-9]\d{9}$/;

export const TOO_SHORT = 'Minimum two characters are required';

type Wording = { missing: string; invalid: string };

// Each gives what is wrong with a field, or the empty text.

/** For names and messages: at least two characters beside blanks. */
export function shortTextError(text: string, { missing, invalid }: Wording) {
  if (!text) return missing;
  return text.trim().length < 2 ? invalid : '';
}

export function emailError(email: string, { missing, invalid }: Wording) {
  if (!email) return missing;
  return EMAIL.test(email) ? '' : invalid;
}

const inWords = (day: string) => dayjs(day).format('DD/MM/YYYY');

/** Of a day that was picked here; a stored one may lie outside the bounds. */
export function dayError(day: Day, { earliest = '1900-01-01', latest }: { earliest?: string; latest?: string } = {}) {
  if (!day || typeof day === 'number') return '';
  if (!dayjs(day).isValid()) return 'Please enter a date that exists';
  if (day >= earliest && (!latest || day <= latest)) return '';
  return `Please enter a date from ${inWords(earliest)} ${latest ? `to ${inWords(latest)}` : 'on'}`;
}

/** Only India's numbers are known well enough to be checked. */
export function phoneError(mobile: string, { callingCode }: Country) {
  if (!mobile) return 'Please enter phone number';
  return callingCode === INDIA.callingCode && !INDIAN_MOBILE.test(mobile) ? 'Please enter a valid phone number' : '';
}

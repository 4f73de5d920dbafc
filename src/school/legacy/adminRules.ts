import { isValidEmail } from '@/auth/rules';
import { shortTextError, TOO_SHORT } from '@/ui/form/formRules';
import type { KnownUser } from '../person/api';

export type AdminValues = { email: string; firstName: string; lastName: string; mobile: string };

export const noAdmin: AdminValues = { email: '', firstName: '', lastName: '', mobile: '' };

export const cleanEmail = (text: string) => text.trim().toLowerCase();

function emailError(email: string) {
  if (!email) return 'Please enter your email ID';
  return isValidEmail(email) ? '' : 'Please enter a valid email';
}

function mobileError(mobile: string) {
  if (!mobile) return 'Please enter phone number';
  return mobile.length === 10 ? '' : 'Please enter a valid phone number';
}

export const adminErrors = ({ email, firstName, lastName, mobile }: AdminValues) => ({
  email: emailError(email),
  firstName: shortTextError(firstName, { missing: 'Please enter first name', invalid: TOO_SHORT }),
  lastName: shortTextError(lastName, { missing: 'Please enter last name', invalid: TOO_SHORT }),
  mobile: mobileError(mobile),
});

/** Whatever the address. */
export const isSamePerson = (one: AdminValues, other: AdminValues) =>
  one.firstName === other.firstName && one.lastName === other.lastName && one.mobile === other.mobile;

/**
 * What the form shows of the person that an address belongs to; nothing of an unknown one.
 * Locked, since it is that person's own to change, unless something is missing that an administrator needs.
 */
export function entryOf(email: string, known: KnownUser | null | undefined) {
  const { firstName, lastName, mobile } = known ?? {};
  const entry = { email, firstName: firstName ?? '', lastName: lastName ?? '', mobile: String(mobile || '') };
  return { ...entry, locked: Object.values(adminErrors(entry)).every((error) => !error) };
}

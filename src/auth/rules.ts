import { readText } from '@/core/api/contents';
import type { ApiEnvelope } from '@/core/api/replies';
import type { RouteParams } from '@/core/navigation/routes';
import type { CustomUrlProfile } from '@/core/records/profiles';
import type { UserDetails } from '@/core/session';
import { capitalizeWords } from '@/core/text/wording';
import type { ActiveInstitute } from './api';

/** What is wrong with a new or an institution's password; the empty text when nothing is. */
export function passwordError(password: string) {
  if (!password) return 'Please enter password';
  if (password.length < 8) return 'Password must be at least 8 characters long';
  return /[A-Z]/.test(password) ? '' : 'Password must contain at least one uppercase letter';
}

/** Looks for an address anywhere in the text; the backend judges the rest. */
export const isValidEmail = (text: string) => /\S+@\S+\.\S+/.test(text);

/** The news service knows a reader without an e-mail by the phone number. */
export function newsFilterId(email: string | undefined, mobile: string) {
  if (email) return email;
  const number = Number.parseInt(mobile, 10);
  return Number.isNaN(number) ? null : number;
}

/** The student as whom an account starts that has only students' profiles, as a parent's. */
export function startingCandidate(account: CustomUrlProfile | null | undefined): UserDetails | undefined {
  const { facultyList, instituteAdminList, studentList } = account ?? {};
  if (facultyList?.length !== 0 || instituteAdminList?.length !== 0) return;
  const student = studentList?.find(({ defaultProfile }) => defaultProfile) ?? studentList?.[0];
  return student && { ...student, type: student.type ?? 'CANDIDATE' };
}

/** The transaction of a code that was sent, or sent again; nothing when it was not. */
export function sentTransaction(reply: ApiEnvelope<string> | null | undefined) {
  const wasSent = reply?.status === '201 CREATED' || reply?.message === 'Success!';
  return (wasSent && readText(reply.body)) || undefined;
}

/** Where somebody starts who has signed in: at home, or with the profile where it is not complete. */
export const firstScreen = (
  { profileCompleted }: UserDetails,
  profileScreen: 'InstitudeProfileEdit' | 'StudentProfileEdit',
): RouteParams['HomeBase'] =>
  profileCompleted
    ? { screen: 'HomeNavigation', params: { screen: 'Home' } }
    : { screen: 'Account', params: { screen: profileScreen, initial: false } };

/** As "Green Valley School (Pune)". */
export const instituteChoice = ({ id, name, city }: ActiveInstitute) => ({
  value: id,
  label: capitalizeWords(String(name)) + (city ? ` (${city})` : ''),
});

import type { CustomUrlProfile } from '@/core/records/profiles';
import type { UserDetails } from './records';
import { sessionStore } from './sessionStore';

/** The stored user, and the account that signed in where it now acts as another profile. */
export type StoredSession = { user: UserDetails | null; previousUser: UserDetails | null };

/** Whether the app starts as signed in; a single field is no user. */
export const isKnownUser = (user: UserDetails | null) => Object.keys(user ?? {}).length > 1;

export const hasFields = (record: object | null) => record !== null && Object.keys(record).length > 0;

/** Who acts, for the community, moderation, profile and quiz requests. */
export function actingUserId({ user, previousUser }: StoredSession) {
  if (user?.type !== 'INSTITUTE') return user?.userId;
  return user.adminId ? previousUser?.userId : user.id;
}

/** The institute whose content is asked for; null asks for that of every institute. */
export function actingInstituteId({ user }: StoredSession, everyInstitute = false) {
  if (everyInstitute) return null;
  return user?.type === 'INSTITUTE' ? user.id : user?.instituteId;
}

/** The account that signed in, also while it acts as a linked profile. */
export function signedInAccount({ user, previousUser }: StoredSession) {
  return hasFields(previousUser) ? previousUser : user;
}

/** Who takes the daily quiz, from the profile in the store. */
export function quizUserId(profile: CustomUrlProfile | null) {
  if (!profile) return '';
  const takesItAsCandidate =
    profile.type === 'INSTITUTE' || profile.type === 'FACULTY' || profile.userType === 'FACULTY';
  return takesItAsCandidate ? profile.candidateId : linkedQuizUserId(profile);
}

/** Who takes the quiz that is opened from the audio player or after a change of quiz categories. */
export function linkedQuizUserId(profile: CustomUrlProfile | null) {
  return profile?.studentList?.[0] ? profile.studentList[0].userId : profile?.userId;
}

/** Whose quiz is set up from the account's settings. */
export function quizSettingsUserId(
  profile: CustomUrlProfile | null,
  { user, previousUser }: StoredSession,
  deviceId: string,
) {
  if (!previousUser) return linkedQuizUserId(profile) ?? '';
  const student = user?.type === 'CANDIDATE' ? undefined : user?.studentList?.[0];
  return student?.userId || user?.userId || deviceId;
}

/** Whose quiz categories those settings show. Another profile than a student's own needs a linked student for that. */
export function quizCategoriesUserId(
  profile: CustomUrlProfile | null,
  { user, previousUser }: StoredSession,
  deviceId: string,
) {
  const student = user?.type === 'CANDIDATE' ? user.userId || deviceId : user?.studentList?.[0]?.userId;
  return (previousUser && student) || linkedQuizUserId(profile);
}

/** Under whose id articles are heard, and the daily quiz is loaded from the player; empty for a visitor. */
export function listenerId({ user, previousUser }: StoredSession, profile: CustomUrlProfile | null, deviceId: string) {
  if (!previousUser) return linkedQuizUserId(profile) || user?.userId || '';
  const student = user?.type === 'CANDIDATE' ? undefined : user?.studentList?.[0];
  return student?.userId || user?.userId || deviceId;
}

/** An individual who reads as a student is counted in the student's class. */
export function classOf(user: UserDetails | null, profile: CustomUrlProfile | null) {
  const student = profile?.studentList?.[0];
  if (user?.type !== 'INDIVIDUAL' || student?.type !== 'CANDIDATE') return {};
  return { studentClass: student.studentClass, instituteId: student.instituteId };
}

export async function readStoredSession(): Promise<StoredSession> {
  return {
    user: await sessionStore.getUserDetails(),
    previousUser: await sessionStore.getPreviousUserDetails(),
  };
}

export const getuserId = async () => actingUserId(await readStoredSession());
export const getInstitudeId = async (flag?: boolean) => actingInstituteId(await readStoredSession(), flag);
export const getIndividualId = async () => signedInAccount(await readStoredSession())?.userId;

import type { UserDetails } from './records';

/** By which a faculty member's own profile is looked up, and its promotion. */
export const facultyMemberId = (user: UserDetails | null) => user?.id || user?.userId;

/** For whom an individual's new photo is stored. */
export const photoOwnerId = (user: UserDetails | null) => user?.id || user?.userId;

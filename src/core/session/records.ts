import type { UserKind } from '@/core/constants';

/** The signed-in user, or the linked profile that the user acts as. */
export type UserDetails = {
  type?: UserKind;
  userId?: string;
  /** The institute's id for an institute, the entry's id for faculty and administrators. */
  id?: string;
  /** Set while an administrator acts for the institute; null when the institute itself is signed in. */
  adminId?: string | null;
  instituteId?: string;
  customUrl?: string;
  candidateCustomUrl?: string;
  instituteCustomUrl?: string;
  email?: string;
  mobile?: string;
  name?: string;
  username?: string;
  firstName?: string;
  lastName?: string;
  /** The same for a student at every school. */
  zentRoviaId?: string;
  attachment?: { attachmentUrl?: string };
  profileCompleted?: boolean;
  /** Of a student, as is the class. */
  candidateUserId?: string;
  studentClass?: string;
  /** "INACTIVE" for a student who has left the school. */
  candidateStatus?: string;
  /** Of a student's school. */
  instituteName?: string;
  /** The students that somebody is linked to. */
  studentList?: { userId?: string }[];
};

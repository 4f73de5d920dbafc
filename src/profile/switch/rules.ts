import type { CustomUrlProfile, FacultyRecord, LinkedProfile } from '@/core/records/profiles';
import type { UserDetails } from '@/core/session';

export type ActorKind = 'INSTITUTE' | 'FACULTY' | 'CANDIDATE';

/** The profiles that an account may act as, in the order of display. */
export const linkedProfiles = (profile: CustomUrlProfile | null) =>
  (
    [
      { kind: 'INSTITUTE', title: 'You are Admin at', entries: profile?.instituteAdminList ?? [] },
      { kind: 'FACULTY', title: 'You are Faculty at', entries: profile?.facultyList ?? [] },
      { kind: 'CANDIDATE', title: 'You are Candidate at', entries: profile?.studentList ?? [] },
    ] satisfies { kind: ActorKind; title: string; entries: LinkedProfile[] }[]
  ).filter(({ entries }) => entries.length > 0);

/** Whether somebody is of a kind that an account switches to. */
export const isLinkedKind = ({ type, adminId }: UserDetails) =>
  type === 'CANDIDATE' || type === 'FACULTY' || (type === 'INSTITUTE' && Boolean(adminId));

/** Whether a school has ended somebody's membership of its faculty. Not every reply has a status. */
export const isSwitchedOff = ({ type, status, facultyStatus }: FacultyRecord) =>
  type === 'FACULTY' && (facultyStatus === 'INACTIVE' || Boolean(status && status !== 'ACTIVE'));

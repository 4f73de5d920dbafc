import { isRecord, readList } from '@/core/api/contents';
import type { UserKind } from '@/core/constants';
import type { Attachment } from './attachments';

/** A profile that an individual account may act as. */
export type LinkedProfile = {
  id?: string;
  userId?: string;
  instituteId?: string;
  customUrl?: string;
  /** Of the student; tells apart two at one institute. */
  name?: string;
  instituteName?: string;
  instituteAttachment?: { attachmentUrl?: string } | null;
  /** The primary candidate profile. */
  defaultProfile?: boolean;
  createTime?: number;
  /** 0 while the candidate is still at the institute. */
  leftTime?: number;
  studentClass?: string;
  type?: UserKind;
};

/** The acting user's profile as the backend sends it for a custom URL. Only an individual's has the three lists. */
export type CustomUrlProfile = {
  type?: UserKind;
  userType?: UserKind;
  userId?: string;
  id?: string;
  /** The candidate account under which an institute or a faculty member takes the daily quiz. */
  candidateId?: string;
  customUrl?: string;
  email?: string;
  status?: string;
  profileUpdateTermAndCondition?: boolean;
  instituteAdminList?: LinkedProfile[];
  facultyList?: LinkedProfile[];
  studentList?: LinkedProfile[];
  adminId?: string | null;
  instituteId?: string;
};

/** Where somebody lives, or a school stands. */
export type AddressDetail = {
  addressLine1?: string;
  addressLine2?: string;
  country?: string;
  state?: string;
  city?: string;
};

/** A member of the faculty, as the institute knows them. */
export type FacultyRecord = CustomUrlProfile & {
  firstName?: string;
  lastName?: string;
  /** 0 stands for no number. */
  mobile?: string | number;
  addressDetail?: AddressDetail | null;
  classSectionSubjectList?: { studentClass?: string; sectionType?: string[] }[] | null;
  subjects?: { id: string; name: string }[] | null;
  attachment?: Attachment | null;
  instituteName?: string;
  /** "INACTIVE" for somebody who has left. */
  facultyStatus?: string;
};

/** One bad entry among the linked profiles must not keep anybody from signing in. */
export function readProfile(contents: unknown): CustomUrlProfile | null {
  if (!isRecord(contents)) return null;
  const profile: CustomUrlProfile = { ...contents };
  for (const name of ['instituteAdminList', 'facultyList', 'studentList'] as const) {
    if (Array.isArray(profile[name]))
      profile[name] = readList<LinkedProfile>(profile[name], ({ id, userId, customUrl }) => id ?? userId ?? customUrl, [
        'instituteAttachment',
      ]);
  }
  return profile;
}

export type AdminEntry = {
  id: string;
  /** The school that is administered. */
  instituteId?: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  status?: string;
  instituteAttachment?: { attachmentUrl?: string } | null;
};

export const readAdmins = (contents: unknown) =>
  readList<AdminEntry>(contents, ({ id }) => id, ['instituteAttachment']);

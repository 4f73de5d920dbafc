import { ask, askForAny, askToDelete } from '@/core/api/ask';
import { readList } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { AdminEntry } from '@/core/records/profiles';

/** An administrator of a school. */
export type AdminRecord = AdminEntry & {
  /** The calling code without its plus. */
  countryCode?: string | number;
  mobile?: string | number;
  deleted?: boolean;
};

export const getAdminsByInstituteId = askForAny(
  (instituteId: string) => ({ url: Apis.GetAdminsByInstituteId(instituteId), credentials: true }),
  (contents) => readList<AdminRecord>(contents, ({ id }) => id, ['instituteAttachment']),
);

/** The school that administrators are invited to and removed from. */
export type School = { instituteId: string; instituteEmail: string };

type Invitation = School & {
  firstName: string;
  lastName: string;
  email: string;
  /** Known already when somebody is invited again. */
  mobile?: string | number;
  countryCode?: string | number;
};

export const addAdminByInstitute = ask((invitation: Invitation) => ({
  method: 'POST',
  url: Apis.AddAdmin,
  success: 201,
  body: invitation,
  credentials: true,
}));

export const removeAdminByInstituteId = askToDelete((removal: School & { adminId: string }) => ({
  method: 'POST',
  url: Apis.RemoveAdmin,
  success: 201,
  body: removal,
  credentials: true,
}));

import { ask } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope, PagedBody } from '@/core/api/records';

// Administrators.

/** What an address tells of somebody who has an account; anybody else is refused. */
export type KnownUser = { firstName?: string; lastName?: string; mobile?: string | number; countryCode?: string };

export const getUserDetailsByEmail = call<[email: string], ApiEnvelope<KnownUser>>((email) => ({
  url: Apis.FetchUserDetailsByEmail(email),
  credentials: true,
}));

type NewAdmin = {
  instituteId: string;
  instituteEmail: string;
  firstName: string;
  lastName: string;
  email: string;
  /** Left out when somebody is invited again. */
  mobile?: string;
};

export const addAdmin = ask((admin: NewAdmin) => ({
  method: 'POST',
  url: Apis.AddAdmin,
  body: admin,
}));

export const removeAdmin = call<[admin: { instituteId: string; instituteEmail: string; adminId: string }], ApiEnvelope>(
  (admin) => ({ method: 'POST', url: Apis.RemoveAdmin, body: admin }),
);

// Tax information.

export type TaxInformation = {
  addressLine1: string;
  addressLine2: string;
  attachmentId: string;
  city: string;
  country: string;
  dunsNumber: string;
  gstNumber: string;
  panNumber: string;
  state: string;
  userId: string;
};

/** Its body is empty while none has been saved. */
export const getUserTaxinformationData = call<[userId: string], ApiEnvelope<Partial<TaxInformation>>>((userId) => ({
  url: Apis.TaxInformationData(userId),
  credentials: true,
}));

/** For the first record; a later one updates it. */
export const saveUserTaxinformation = call<[information: TaxInformation], ApiEnvelope>((information) => ({
  method: 'POST',
  url: Apis.SaveUserTaxinformationData,
  body: information,
  credentials: true,
}));

export const updateUserTaxinformation = call<[information: TaxInformation], ApiEnvelope>((information) => ({
  method: 'POST',
  url: Apis.UpdateUserTaxinformationData,
  body: information,
  credentials: true,
}));

type GstEntry = { address?: string; city?: string; country?: string; pan?: string; state?: string };

/** What the registry says of a GST number. */
export const getUserGstInformationData = call<[gstin: string], ApiEnvelope<GstEntry>>((gstin) => ({
  url: Apis.GstInformationData(gstin),
  credentials: true,
}));

// Classes, subjects and faculty.

/** The classes that may get a newsletter: a success is "201 CREATED". */
export const getInsConfigClasses = call<[instituteId: string], ApiEnvelope<string[]>>((instituteId) => ({
  url: Apis.GetInsConfigClasses(instituteId),
  credentials: true,
}));

/** The classes that may get the school magazine: a success is "200 OK". */
export const getInsConfigClasses1 = call<[instituteId: string], ApiEnvelope<string[]>>((instituteId) => ({
  url: Apis.GetMagzineConfigClasses(instituteId),
  credentials: true,
}));

export const getCurriculumId = call<[classOf: { instituteId: string; class: string }], ApiEnvelope<string>>(
  (classOf) => ({ url: Apis.GetCurriculumId(classOf), credentials: true }),
);

export const getChapterSubjectWise = call<
  [subject: { subjectId: string; curriculumId: string }],
  ApiEnvelope<{ id: string; name: string }[]>
>((subject) => ({ url: Apis.GetChapterSubjectWise(subject), credentials: true }));

/** Where somebody taught, a page at a time. */
export const GetFacultyHistoryList = call<
  [facultyId: string, page: number, size: number],
  ApiEnvelope<PagedBody<object>>
>((facultyId, page, size) => ({
  url: Apis.GetFacultyHistoryListApi({ facultyId, page, size }),
  credentials: true,
}));

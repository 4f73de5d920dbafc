import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/replies';

type Place = { country: string; state: string; city: string };
type Contact = {
  mobile: string;
  countryCode: string;
  /** The picture's; an empty text where there is none. */
  attachmentId: string;
};

export type InstituteUpdate = Place &
  Contact & {
    /** A month in capitals. */
    academicSession: string;
    addressLine1: string;
    addressLine2: string;
    name: string;
    id: string;
    boardId: string;
  };

/** Saved with "202 ACCEPTED"; the message is for the user either way. */
export const updateUserProfile = call<[institute: InstituteUpdate], ApiEnvelope>((institute) => ({
  method: 'PUT',
  url: Apis.UpdateUserProfile,
  body: institute,
}));

type StudentUpdate = Place &
  Contact & { customUrl: string; firstName: string; lastName: string; studentClass: string; email: string };

export const updateStudentProfile = call<[student: StudentUpdate], ApiEnvelope>((student) => ({
  method: 'PUT',
  url: Apis.UpdateStudentProfile,
  body: student,
  credentials: true,
}));

/** Whether somebody may still act for an institute: "ENABLE". */
export const checkAdminStatus = call<
  [admin: { instituteId: string | undefined; userId: string }],
  ApiEnvelope<{ status?: string }>
>((admin) => ({ url: Apis.GetAdminStatus(admin) }));

// Codes for a new phone number or e-mail address. Sent: "201 CREATED" with the transaction.

export const sendOtpInsPhoneVerify = call<[contact: { id: string; mobile: string }], ApiEnvelope<string>>(
  (contact) => ({ method: 'POST', url: Apis.InsPhoneVerifyOtpSend, body: contact }),
);

export const sendOtpIndiPhoneVerify = call<[contact: { id: string; mobile: string }], ApiEnvelope<string>>(
  (contact) => ({ method: 'POST', url: Apis.IndiPhoneVerifyOtpSend, body: contact }),
);

/** For students and individuals. */
export const sendOtpStudEmailVerify = call<[contact: { id: string; email: string }], ApiEnvelope<string>>(
  (contact) => ({ method: 'POST', url: Apis.StudEmailVerifyOtpSend, body: contact }),
);

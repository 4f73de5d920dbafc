import { ask } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { readPlainList } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { plainCall } from '@/core/api/plainCall';
import type { ApiEnvelope, RecommendationReply } from '@/core/api/replies';
import { TIME_LIMIT } from '@/core/constants';

// Profiles.

export type IndividualUpdate = {
  country: string;
  state: string;
  city: string;
  mobile: string;
  countryCode: string;
  attachmentId?: string;
  customUrl: string;
  firstName: string;
  lastName: string;
  email: string;
  /** The month counts from 1. */
  birthDay?: { day: number; month: number; year: number };
};

export const updateIndividualProfile = call<[profile: IndividualUpdate], ApiEnvelope>((profile) => ({
  method: 'PUT',
  url: Apis.IndividualProfileUpdate,
  body: profile,
}));

/** Makes a linked profile the one that the account starts with. */
export const defaultProfileSet = call<[userId: string], ApiEnvelope>(
  (userId) => ({ method: 'PUT', url: Apis.UpdateDefaultProfile(userId) }),
  { keepErrors: true },
);

/** Prepares what a reader's news are filtered by; nobody waits for the answer. Without an e-mail the phone number counts. */
export const setInitializeUserFilter = call<[reader: { emailId: string | number | null }], RecommendationReply>(
  (reader) => ({ method: 'POST', url: Apis.SetInitializeUserFilter, body: reader }),
);

// Students and their institutes.

export type ActiveInstitute = { id: string; name: string; city?: string };

export const getStudentInstituteList = ask(
  () => ({ url: Apis.GetStudentInstituteList, credentials: true }),
  (contents) => readPlainList<ActiveInstitute>(contents, ({ id, name }) => id && name),
  ({ message }) => message === 'Success!',
);

/** The product-wide id of a student that an institute knows by its own. */
export const fetchZentroviaIdByCandidateId = call<
  [candidate: { candidateId: string; instituteId: string }],
  ApiEnvelope<string>
>((candidate) => ({
  url: Apis.GetZentroviaIdByCandidateId(candidate),
  // The sign-in that waits for it has to be sent in any case.
  timeLimit: TIME_LIMIT / 3,
}));

type InstituteEnquiryRequest = {
  countryCode: string;
  email: string;
  firstName: string;
  instituteName: string;
  lastName: string;
  message: string;
  mobile: string;
};

export const InstitudeSignupQueryGet = call<[enquiry: InstituteEnquiryRequest], ApiEnvelope>((enquiry) => ({
  method: 'POST',
  url: Apis.InstitudeSignupQuery,
  body: enquiry,
}));

// One-time codes: a request for one answers the id of its transaction, a check takes that id with the code.

type OtpAnswer = { otp: string; transactionId: string };

const checkCode = (url: string) =>
  call<[answer: OtpAnswer], ApiEnvelope>((answer) => ({ method: 'POST', url, body: answer, credentials: true }));

/** The address builder gets an e-mail address, a phone number or, for a code sent again, the transaction. */
const sendCode = (address: (value: string) => string) =>
  call<[value: string], ApiEnvelope<string>>((value) => ({
    method: 'POST',
    url: address(value),
    credentials: true,
  }));

export const verifyIndividualOtp = checkCode(Apis.IndividualOtpVerify);
export const verifyStudentOtp = checkCode(Apis.StudentOtpVerify);
/** For institutes, and for changed contact data of everybody. */
export const otpVerify = checkCode(Apis.OtpVerify);

export const resendIndividualOtp = sendCode(Apis.IndividualOtpResend);
export const passwordChangeOtpIndividual = sendCode(Apis.PasswordChangeOtpForIndividual);
export const passwordChangeOtpResendIndividual = sendCode(Apis.PasswordChangeResendOtpForIndividual);
export const passwordChangeOtpStudent = sendCode(Apis.PasswordChangeOtpForStudent);
export const passwordChangeOtpResendStudent = sendCode(Apis.PasswordChangeResendOtpForStudent);
export const changePasswordOtpResend = sendCode(Apis.ChangePasswordOtpResend);
export const passwordChangeOtpResendInstitute = sendCode(Apis.ResendInstitutePhoneNoVerifyOtp);

/** Tells a code that was sent also by the status of the reply, which a `call` does not give. */
export const passwordChangeOtpInstitute = (email: string) =>
  plainCall<ApiEnvelope<{ transactionId: string }> | null>(Apis.PasswordChangeOtp(email), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    credentials: 'include',
  });

// New passwords, allowed by the transaction of a code that was accepted.

type NewPassword = { newPassword: string; transactionId: string };

export const changePassword = call<[change: NewPassword], ApiEnvelope>((change) => ({
  method: 'POST',
  url: Apis.ChangePassword,
  body: change,
}));

export const changeIndividualPassword = call<[change: NewPassword & { type: 'individual'; userType: '' }], ApiEnvelope>(
  (change) => ({ method: 'POST', url: Apis.ChangePasswordIndividual, body: change, credentials: true }),
);

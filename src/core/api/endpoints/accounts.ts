import { type AddressValue, legacy, main } from './address';

const profileSegments: Record<string, string> = { INSTITUTE: 'institute', CANDIDATE: 'user', FACULTY: 'faculty' };

export const accountsEndpoints = {
  // Legacy account backend and the legacy client's update entry.
  PostUserRegister: legacy('/v1/auth/register'),
  PostUserLogin: legacy('/v1/auth/login'),
  PostUserUpdate: legacy('/v1/users/'),
  PostCheckForEmail: legacy('/v1/users/'),
  PostImageUpload: legacy('/v1/image/upload/'),
  PostSendEmail: legacy('/v1/otp/send-verification-email'),
  PostVerifyEmail: legacy('/v1/otp/validate-otp/'),
  PostSendResetEmail: legacy('/v1/otp/send-reset-verification-email'),
  PostResetVerifyEmail: legacy('/v1/otp/validate-reset-otp'),
  CheckValidateOtp: legacy('/v1/otp/validate-forgot-otp'),
  MLPostUserUpdate: main('/users/update/'),

  // Sign-in, sign-up, logout and session.
  InstituteLogin: main('/institute/login'),
  CandidateLogin: main('/user/login'),
  IndividualLogin: main('/individual/login'),
  IndividualUserRegister: main('/individual/signup'),
  UserLogout: main('/user/logout'),
  UserRenewToken: main('/user/renew/token'),
  CookieAcceptance: main('/user/acceptCookies'),

  // One-time passwords and password changes.
  PasswordChangeOtp: main('/otp/password_change_otp_send_institute?email={1}'),
  ChangePasswordOtpResend: main('/otp/password_change_otp_re_send?transactionId={1}'),
  OtpVerify: main('/otp/verify'),
  ChangePassword: main('/institute/change_password'),
  PasswordChangeOtpForIndividual: main('/otp/individual_password_change_otp_send?email={1}'),
  PasswordChangeResendOtpForIndividual: main('/otp/individual_password_change_otp_re_send?transactionId={1}'),
  ChangePasswordIndividual: main('/individual/change_password'),
  PasswordChangeOtpForStudent: main('/otp/student_password_change_otp_send?email={1}'),
  PasswordChangeResendOtpForStudent: main('/otp/student_password_change_otp_re_send?transactionId={1}'),
  StudentOtpVerify: main('/otp/verify'),
  IndividualOtpVerify: main('/otp/individual/signup'),
  IndividualOtpResend: main('/otp/individual_signup_otp_resend?transactionId={1}'),
  InsPhoneVerifyOtpSend: main('/otp/institute_phone_number_verify_otp_send'),
  ResendInstitutePhoneNoVerifyOtp: main('/otp/institute_phone_number_verify_otp_re_send?transactionId={1}'),
  IndiPhoneVerifyOtpSend: main('/otp/individual_phone_number_verify_otp_send'),
  StudEmailVerifyOtpSend: main('/otp/student_email_verify_otp_send'),

  // Profiles and users.
  GetUserDataByCustomUrl: ({ type, customUrl }: { type?: string; customUrl: AddressValue }) =>
    main(`/${profileSegments[type ?? ''] ?? 'individual'}/get-by-customurl?customUrl={customUrl}`)({ customUrl }),
  GetInstituteDataByCustomUrl: main('/institute/get-by-customurl?customUrl={1}&userId={2}'),
  GetStudentDataByCustomUrl: main('/user/get-by-customurl?customUrl={1}'),
  UpdateUserProfile: main('/institute/update'),
  UpdateStudentProfile: main('/user/update-by-customurl'),
  IndividualProfileUpdate: main('/individual/update'),
  UpdateDefaultProfile: main('/user/update_default_profile?userId={1}'),
  GetActiveRolepartIndividual: main('/individual/active-roles-apart-individual'),
  GetStudentInstituteList: main('/institute/active'),
  GetZentroviaIdByCandidateId: main('/user/fetch-zentrovaId?candidateId={candidateId}&instituteId={instituteId}'),
  FetchUserDetailsByEmail: main('/user/user-detail-by-email?email={1}'),
  CandidateStatus: main('/user/candidateStatus?userId={userId}'),
  SubscibedInstituteList: main('/user/subscribed-institute-list?mobile={mobile}'),
  InstitudeSignupQuery: main('/institute/query/create'),

  // Privacy policy, digital-safety advisory and account deletion.
  GetDigitalSafetyStatus: main('/advisory/user/acceptance/status?userId={1}'),
  SaveDigitalSafetyStatus: main('/advisory/user/save'),
  GetPrivacyPolicyAcceptanceStatus: main('/privacy/policy/user/acceptance/status?userId={1}'),
  UpdatePrivacyPolicyStatus: main('/privacy/policy/user/update-status'),
  GetPrivacyEmailTriggeredStatus: main('/privacy/policy/user/email/triggered/required?userId={1}'),
  SendPrivacyEmail: main('/privacy/policy/user/send-email?userId={1}'),
  GetDeleteAccountStatus: main('/profile/deletion/status?userId={1}'),
  RequestAccountDeletion: main('/profile/deletion/request'),
  CancelAccountDeletion: main('/profile/deletion/cancel?userId={1}'),
};

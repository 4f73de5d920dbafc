import { settings } from './settings';

export const userEnum = {
  INSTITUTE: 'INSTITUTE',
  CANDIDATE: 'CANDIDATE',
  INDIVIDUAL: 'INDIVIDUAL',
  FACULTY: 'FACULTY',
  ADMIN: 'ADMIN',
} as const;
export type UserKind = keyof typeof userEnum;

/** The `status` texts of successful replies. */
export const statusEnum = { SUCCESS: '200 OK', CREATE: '201 CREATED' } as const;

/** Milliseconds after which a request without a reply has failed, so that nobody waits for ever on a stalled line. */
export const TIME_LIMIT = 30_000;

/** Said where the backend gives no reason, or nothing that can be read. */
export const SOMETHING_WENT_WRONG = 'Something went wrong. Please try again.';
/** Told wherever the user is by then; the reason follows. */
export const NOT_SAVED = 'Your last change has not been saved.';

/** The reasons of every community report; "OTHERS" asks for a text. */
export const reportPostOptions = [
  { value: 'INAPPROPRIATE_ABUSIVE_OR_OFFENSIVE_CONTENT', label: 'Inappropriate, abusive or offensive content' },
  { value: 'CONTENT_PROMOTING_VIOLENCE_OR_TERRORISM', label: 'Content promoting violence or terrorism' },
  { value: 'FAKE_SPAM_OR_SCAM', label: 'Fake, spam or scam' },
  { value: 'ACCOUNT_MAY_BE_HACKED', label: 'Account may be hacked' },
  { value: 'DEFAMATION_TRADEMARK_OR_COPYRIGHT_VIOLATION', label: 'Defamation, trademark or copyright violation' },
  { value: 'HARASSMENT_OR_THREAT', label: 'Harassment or threat' },
  { value: 'IMPERSONATING_SOMEONE', label: 'Impersonating someone' },
  { value: 'VIOLATES_TERMS_OF_USE', label: 'Violates Terms Of Use' },
  { value: 'OTHERS', label: 'Others' },
] as const;
export type ReportReason = (typeof reportPostOptions)[number]['value'];

/** The reasons for deleting an account; "OTHER" asks for a text. */
export const deleteReasonOptions = [
  { value: 'NO_LONGER_NEEDED', label: 'I no longer need the account' },
  { value: 'NOT_SATISFIED_WITH_FEATURES', label: 'I’m not satisfied with the features' },
  { value: 'PRIVACY_OR_SAFETY_CONCERNS', label: 'I had privacy or safety concerns' },
  { value: 'SWITCHING_TO_ANOTHER_PLATFORM', label: 'I’m switching to another platform' },
  { value: 'OTHER', label: 'Others' },
] as const;

/** The languages of the translation tables. */
export const LangData = [
  { id: '1', value: 'en', name: 'English(US)' },
  { id: '2', value: 'hi', name: 'हिंदी' },
] as const;

/** A foldable that gets the large-screen numbers of most screens. */
export const SAMSUNG_GALAXY_Z_FLIP = 'SM-F926B';

/** The institute id of the open community, whose members belong to no school. */
export const communityMemberDefaultInstituteId = '663a15c401b63324af284d36';

/** Shown where a post has no picture of its own. */
export const defaultProductLogo = `${settings.IMAGE_BASE_URL}mobile-logo.png`;
/** Of a project without a cover of its own. */
export const defaultProjectCover = `${settings.IMAGE_BASE_URL}project-cover.png`;
export const defaultUserProfilePicture = `${settings.IMAGE_BASE_URL}avatarBlankNew.png`;

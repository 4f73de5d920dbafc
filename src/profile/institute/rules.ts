import type { Attachment } from '@/core/records/attachments';
import type { AddressDetail } from '@/core/records/profiles';
import { getFlagByPhoneCode } from '@/ui/contact/countryListJson';
import { INDIAN_MOBILE } from '@/ui/form/formRules';
import type { InstituteUpdate } from '../api';

export type InstituteProfile = {
  id?: string;
  name?: string;
  email?: string;
  /** 0 stands for no number. */
  mobile?: string | number;
  /** The calling code without its plus. */
  countryCode?: string | number;
  /** A month in capitals; chosen once. */
  academicSession?: string;
  /** Chosen once. */
  board?: { id?: string; shortName?: string };
  addressDetail?: AddressDetail;
  /** "APPROVED" when the address has been checked. */
  addressStatus?: string;
  attachment?: Attachment;
};

const months = 'JANUARY FEBRUARY MARCH APRIL MAY JUNE JULY AUGUST SEPTEMBER OCTOBER NOVEMBER DECEMBER'.split(' ');

export const sessionChoices = months.map((month) => ({ value: month, label: month }));

export type InstituteValues = ReturnType<typeof instituteValues>;

/** What the form starts with. */
export function instituteValues(profile: InstituteProfile) {
  const { name = '', email = '', mobile, academicSession = '', board, addressDetail } = profile;
  const countryCode = String(profile.countryCode ?? '');
  return {
    name,
    email,
    mobile: mobile ? String(mobile) : '',
    countryCode,
    /** The address of the flag: several countries may share a calling code. */
    flag: getFlagByPhoneCode(countryCode)?.flag,
    academicSession,
    boardId: board?.id ?? '',
    addressLine1: addressDetail?.addressLine1 ?? '',
    addressLine2: addressDetail?.addressLine2 ?? '',
    country: addressDetail?.country ?? '',
    state: addressDetail?.state ?? '',
    city: addressDetail?.city ?? '',
  };
}

const INVALID_PHONE = 'Please enter a valid phone number';

function phoneError(mobile: string, countryCode: string) {
  if (countryCode === '91') return INDIAN_MOBILE.test(mobile) ? '' : INVALID_PHONE;
  if (!mobile) return 'Please enter your phone number';
  return mobile.length === 10 ? '' : INVALID_PHONE;
}

export const instituteErrors = (values: InstituteValues) => ({
  academicSession: values.academicSession ? '' : 'Please select academic session',
  boardId: values.boardId ? '' : 'Please select board name',
  name: values.name ? '' : 'Institution name is required',
  mobile: phoneError(values.mobile, values.countryCode),
  email: !values.email || /\S+@\S+\.\S+/.test(values.email) ? '' : 'Please enter a valid email',
  addressLine1: values.addressLine1 ? '' : 'Please enter your address',
  country: values.country ? '' : 'Please select country',
  state: values.state ? '' : 'Please select state',
  city: values.city ? '' : 'Please select city',
});

export const instituteRequest = (
  { email, flag, ...values }: InstituteValues,
  id: string,
  attachmentId = '',
): InstituteUpdate => ({ ...values, id, attachmentId });

type Viewer = { type?: string; userType?: string; institutionName?: string; name?: string };

/** In which role, and for whom, somebody sees the profile of a school that is not their own account. */
export function viewedAs({ type = '', userType, institutionName, name }: Viewer) {
  const role = userType ? 'FACULTY' : 'ADMIN';
  return { role: type === 'INSTITUTE' ? role : type, name: institutionName || name };
}

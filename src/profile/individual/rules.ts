import dayjs from 'dayjs';
import type { IndividualUpdate } from '@/auth/api';
import type { Attachment } from '@/core/records/attachments';
import { getFlagByPhoneCode } from '@/ui/contact/countryListJson';
import { dayError, INDIAN_MOBILE } from '@/ui/form/formRules';
import type { IndividualProfile } from '../records';
import { personValues } from '../rules';

/** The backend keeps a birthday as the first second of that day in Greenwich, whatever the time here. */
function birthdayOf({ birthday }: IndividualProfile) {
  const date = new Date((birthday?.date || Number.NaN) * 1000);
  return Number.isNaN(date.getTime()) ? '' : date.toISOString().slice(0, 10);
}

export function individualValues(profile: IndividualProfile = {}) {
  const countryCode = String(profile.countryCode ?? '');
  return {
    ...personValues(profile),
    countryCode,
    /** Its address. Several countries share a calling code. */
    flag: getFlagByPhoneCode(countryCode)?.flag ?? '',
    /** As "1988-05-17"; empty when none is known. */
    birthday: birthdayOf(profile),
  };
}

export type IndividualValues = ReturnType<typeof individualValues>;

function phoneError({ mobile, countryCode }: IndividualValues) {
  // Only India's numbers are known well enough to be checked.
  if (countryCode === '91') return INDIAN_MOBILE.test(mobile) ? '' : 'Please enter a valid phone number';
  return mobile ? '' : 'Please enter your phone number';
}

/** `birthday` is the stored one, which may lie outside the bounds. */
export const individualErrors = (values: IndividualValues, { birthday }: Pick<IndividualValues, 'birthday'>) => ({
  firstName: values.firstName ? '' : 'Please enter your first name',
  lastName: values.lastName ? '' : 'Please enter your last name',
  mobile: phoneError(values),
  country: values.country ? '' : 'Please select your country',
  state: values.state ? '' : 'Please select your state',
  city: values.city ? '' : 'Please select your city',
  birthday: values.birthday === birthday ? '' : dayError(values.birthday, birthdays()),
});

export function individualRequest(
  { flag: _, birthday, ...values }: IndividualValues,
  photo: Attachment | null,
  customUrl = '',
): IndividualUpdate {
  const [year = 0, month = 0, day = 0] = birthday.split('-').map(Number);
  return {
    ...values,
    customUrl,
    ...(photo?.id && { attachmentId: photo.id }),
    ...(birthday && { birthDay: { day, month, year } }),
  };
}

/** Up to three years ago; the first of March for a 29 February. */
export const birthdays = (now = new Date()) => ({
  earliest: '1990-01-01',
  latest: dayjs(new Date(now.getFullYear() - 3, now.getMonth(), now.getDate())).format('YYYY-MM-DD'),
});

import type { AddressDetail } from '@/core/records/profiles';
import { settings } from '@/core/settings';

type Person = {
  firstName?: string;
  lastName?: string;
  email?: string;
  /** 0 stands for no number. */
  mobile?: string | number;
  addressDetail?: AddressDetail | null;
};

/** What every profile page shows of a person; empty where the record has nothing. */
export const personValues = ({ firstName = '', lastName = '', email = '', mobile, addressDetail }: Person = {}) => ({
  firstName,
  lastName,
  email,
  mobile: mobile ? String(mobile) : '',
  country: addressDetail?.country ?? '',
  state: addressDetail?.state ?? '',
  city: addressDetail?.city ?? '',
});

/** Signs in whoever opens it, so it is for nobody else, nor for the log. */
export const webStoreAddress = (authToken: string, email = '') =>
  `${settings.WEB_STORE_BASE_URL}individual/login?authToken=${encodeURIComponent(authToken)}&email=${encodeURIComponent(email)}&loginType=WEB`;

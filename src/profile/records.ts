import type { Attachment } from '@/core/records/attachments';
import type { AddressDetail, CustomUrlProfile } from '@/core/records/profiles';

/** What a student or an individual has earned. */
export type Wallet = { coins?: number | null; amount?: number | null };

type PersonProfile = CustomUrlProfile & {
  /** The id within the whole product. */
  zentRoviaId?: string;
  firstName?: string;
  lastName?: string;
  mobile?: string | number;
  /** The calling code without its plus. */
  countryCode?: string | number;
  addressDetail?: AddressDetail | null;
  attachment?: Attachment | null;
  wallet?: Wallet | null;
};

export type CandidateProfile = PersonProfile & {
  instituteName?: string;
  studentClassData?: { id?: string; description?: string } | null;
  section?: string;
};

export type IndividualProfile = PersonProfile & {
  /** Epoch seconds. */
  birthday?: { date?: number | null } | null;
};

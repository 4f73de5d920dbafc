import { ask } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { nullIfGone, nullIfRefused, refusalOf } from '@/core/api/refusal';
import type { ApiEnvelope } from '@/core/api/replies';
import type { Attachment } from '@/core/records/attachments';

/** What the tax registry knows of a number. */
export type GstEntry = { address?: string; city?: string; country?: string; pan?: string; state?: string };

/** Null for a number that the registry does not know. */
export const getUserGstInformationData = (gstin: string) => findGst(gstin).catch(nullIfGone);

const findGst = ask(
  (gstin: string) => ({ url: Apis.GstInformationData(gstin), credentials: true }),
  (contents) => readRecord<GstEntry>(contents),
);

export type TaxInformation = {
  addressLine1?: string;
  addressLine2?: string;
  /** Proves the address. */
  attachment?: Attachment;
  city?: string;
  country?: string;
  dunsNumber?: string;
  gstNumber?: string;
  panNumber?: string;
  state?: string;
  /** "APPROVED" once it has been checked. */
  taxInfoStatus?: string;
};

/** Null while none is saved: that is what any reply without a record says, unless the backend itself has failed. */
export const getUserTaxinformationData = (userId: string) => findTaxInformation(userId).catch(nullIfRefused);

const findTaxInformation = ask(
  (userId: string) => ({ url: Apis.TaxInformationData(userId), credentials: true }),
  (contents) => readRecord<TaxInformation>(contents),
);

export type TaxRequest = {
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

const saveUserTaxinformation = call<[information: TaxRequest], ApiEnvelope>((information) => ({
  method: 'POST',
  url: Apis.SaveUserTaxinformationData,
  body: information,
  credentials: true,
}));

const updateUserTaxinformation = call<[information: TaxRequest], ApiEnvelope>((information) => ({
  method: 'POST',
  url: Apis.UpdateUserTaxinformationData,
  body: information,
  credentials: true,
}));

/** The first record is saved, each later one updates it. Gives what the backend says of it to the user. */
export async function keepTaxInformation(information: TaxRequest, isFirst: boolean) {
  const reply = await (isFirst ? saveUserTaxinformation : updateUserTaxinformation)(information);
  if (reply?.status !== '201 CREATED' && reply?.status !== '202 ACCEPTED') throw refusalOf(reply);
  return reply.message ?? '';
}

import type { Attachment } from '@/core/records/attachments';
import type { PickedFile } from '@/device/pickFile';
import { isLargerThan, PHOTO_MEGABYTES, PHOTO_TOO_LARGE } from '@/ui/files/fileRules';
import type { GstEntry, TaxInformation, TaxRequest } from './api';

export const GST_LENGTH = 15;
export const INVALID_GST = 'Please enter a valid GST number';
export const GST_NOT_CHECKED = 'The GST number could not be checked. Please try again.';

export type TaxValues = ReturnType<typeof taxValues>;

/** What a school enters itself; the rest is the registry's. */
export const taxValues = (record: TaxInformation | null) => ({
  gstNumber: record?.gstNumber ?? '',
  addressLine2: record?.addressLine2 ?? '',
  dunsNumber: record?.dunsNumber ?? '',
  attachment: record?.attachment ?? null,
});

const entryOf = ({ addressLine1, city, country, panNumber, state }: TaxInformation): GstEntry => ({
  address: addressLine1,
  city,
  country,
  pan: panNumber,
  state,
});

/**
 * What the form shows beside a number: what the registry says of it, null when it does not know it.
 * While nothing has come, that is what was saved with this number.
 */
export function shownEntry(gstNumber: string, answer: GstEntry | null | undefined, record: TaxInformation | null) {
  if (gstNumber.length < GST_LENGTH) return {};
  if (answer !== undefined) return answer ?? {};
  return record?.gstNumber === gstNumber ? entryOf(record) : {};
}

/** `entry` is what the registry has just confirmed; nothing when it did not. */
export function taxErrors({ gstNumber, attachment }: TaxValues, entry: GstEntry | null) {
  const gstError = gstNumber ? INVALID_GST : 'Please enter GST number';
  return {
    gstNumber: entry ? '' : gstError,
    attachment: attachment ? '' : 'Please upload your address proof. You can upload any valid government ID.',
  };
}

export const taxRequest = (
  { gstNumber, addressLine2, dunsNumber, attachment }: TaxValues,
  { address = '', city = '', country = '', pan = '', state = '' }: GstEntry,
  userId: string,
): TaxRequest => ({
  addressLine1: address,
  addressLine2,
  attachmentId: attachment?.id ?? '',
  city: city.toLowerCase(),
  country,
  dunsNumber,
  gstNumber,
  panNumber: pan,
  state,
  userId,
});

const attachmentTypes: Partial<Record<string, 'PDF' | 'IMAGE' | 'DOCUMENT'>> = {
  'application/pdf': 'PDF',
  'application/msword': 'DOCUMENT',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document': 'DOCUMENT',
  'image/jpeg': 'IMAGE',
  'image/jpg': 'IMAGE',
};

/** As what a file is uploaded, or why it cannot be. */
export function checkProof(file: PickedFile) {
  const attachmentType = attachmentTypes[file.type];
  if (!attachmentType) return { error: 'Invalid file type. Only .pdf, .doc, .docx, .jpg, .jpeg are allowed.' };
  return isLargerThan(PHOTO_MEGABYTES, file) ? { error: PHOTO_TOO_LARGE } : { attachmentType };
}

export const fileNameOf = ({ attachmentUrl = '' }: Attachment) => attachmentUrl.replace(/.*\//s, '');

import type { PickedFile } from '@/device/pickFile';
import { isLargerThan } from '@/ui/files/fileRules';
import type { ConvertedDocument } from './api';

/** What a file was picked as: its own type may be unusual, or missing. */
export type FileKind = 'IMAGE' | 'VIDEO' | 'PDF' | 'THUMBNAIL';

/** A picked file on its way to the backend. */
export type Upload = {
  key: string;
  kind: FileKind;
  file: PickedFile;
  state: 'running' | 'failed' | 'stored';
  /** How much has been sent, from 0 to 1. */
  share: number;
  /** Why it failed. */
  reason?: string;
  /** Of the stored picture or video. */
  id?: string;
  /** What a PDF became. */
  document?: ConvertedDocument;
};

const TOO_LARGE = 'Please upload a file that is 2 MB or smaller.';
const NO_PICTURE = 'Invalid file format. Only JPG, JPEG, PNG, or GIF files are allowed.';
const picture = { megabytes: 2, tooLarge: TOO_LARGE, family: 'image/', wrongType: NO_PICTURE };

const limits = {
  IMAGE: picture,
  THUMBNAIL: picture,
  VIDEO: {
    megabytes: 10,
    tooLarge: 'Please upload the file less than or equal to 10 MB',
    family: 'video/',
    wrongType: 'Invalid file format. Only video files are allowed.',
  },
  PDF: {
    megabytes: 2,
    tooLarge: TOO_LARGE,
    family: 'application/pdf',
    wrongType: 'Invalid file format. Only PDF files are allowed.',
  },
};

/** Some devices cannot tell what a file is. */
const UNKNOWN_TYPE = 'application/octet-stream';

/** Why a pick is not uploaded; one bad file stops it all. */
export function refusalOfFiles(kind: FileKind, files: PickedFile[]) {
  const { megabytes, tooLarge, family, wrongType } = limits[kind];
  if (files.some((file) => isLargerThan(megabytes, file))) return tooLarge;
  const fits = ({ type }: PickedFile) => (type.startsWith(family) || type === UNKNOWN_TYPE) && type !== 'image/webp';
  return files.every(fits) ? undefined : wrongType;
}

/** A video takes its still picture with it. */
export const withoutFile = (uploads: Upload[], { key, kind }: Upload) =>
  uploads.filter((each) => each.key !== key && !(kind === 'VIDEO' && each.kind === 'THUMBNAIL'));

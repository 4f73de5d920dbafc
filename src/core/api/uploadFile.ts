import type { Attachment } from '@/core/records/attachments';
import type { PickedFile } from '@/device/pickFile';
import { ask } from './ask';
import { readRecord } from './contents';
import { Apis } from './endpoints';
import type { ServiceRequest, Transfer } from './sendRequest';

/** A slow line needs minutes for a video. */
const TIME_LIMIT = 10 * 60_000;

/** A phone's form also takes a record that says where the file lies; the types know a browser's form only. */
type FileForm = { append(part: string, value: unknown): void };

/** Sends a file as the first part of a form. The form sets its own header, with the mark that parts it. */
export function fileRequest(
  url: string,
  [part, { uri, name, type, file }]: [part: string, file: PickedFile],
  fields: Record<string, string>,
  transfer?: Transfer,
): ServiceRequest {
  const body: FileForm = new FormData();
  body.append(part, file ?? { uri, name, type });
  for (const [field, value] of Object.entries(fields)) body.append(field, value);
  return { method: 'POST', url, body, timeLimit: TIME_LIMIT, transfer };
}

type UploadFields = {
  attachmentType: 'IMAGE' | 'VIDEO' | 'PDF' | 'DOCUMENT';
  userId: string;
};

/** Uploads a file and gives what the backend keeps of it. A reply without an id or an address is a failure. */
export const uploadFile = ask(
  (file: PickedFile, fields: UploadFields, transfer?: Transfer) =>
    fileRequest(Apis.UploadAttachment, ['file', file], fields, transfer),
  (contents) => {
    const stored = readRecord<Required<Attachment>>(contents, ({ id, attachmentUrl }) => id && attachmentUrl);
    if (!stored) throw new Error('The reply has no file');
    return stored;
  },
);

/** A file that has been uploaded. */
export type Attachment = { id?: string; attachmentUrl?: string };

import type { UserKind } from '@/core/constants';
import type { CreatePostRequest } from './api';
import type { FileKind, Upload } from './fileRules';
import { postTextErrors } from './textRules';

export type PostValues = {
  text: string;
  /** Of its document. */
  title: string;
  uploads: Upload[];
};

export const emptyPost: PostValues = { text: '', title: '', uploads: [] };

function uploadsError(uploads: Upload[]) {
  if (uploads.some(({ state }) => state === 'failed')) return 'Please upload the failed files again, or remove them.';
  if (uploads.some(({ state }) => state === 'running')) return 'Please wait until your files are uploaded.';
}

export const postErrors = ({ text, title, uploads }: PostValues) => ({
  ...postTextErrors(
    { text, title },
    uploads.some(({ kind }) => kind === 'PDF'),
  ),
  uploads: uploadsError(uploads),
});

function attachmentsOf({ title, uploads }: PostValues): Partial<CreatePostRequest> {
  const document = uploads.find(({ kind }) => kind === 'PDF')?.document;
  if (document) {
    return { fileUploadRequest: { images: document.images, pdf: document.pdf, title, type: 'PDF' } };
  }
  const idsOf = (wanted: FileKind) => uploads.flatMap(({ kind, id }) => (kind === wanted && id ? [id] : []));
  const images = idsOf('IMAGE');
  if (images.length > 0) return { attachmentIds: images, attachmentType: 'IMAGE' };
  const videos = idsOf('VIDEO');
  if (videos.length === 0) return {};
  const [thumbnail] = idsOf('THUMBNAIL');
  return { attachmentIds: videos, attachmentType: 'VIDEO', ...(thumbnail && { thumbnail }) };
}

/** By which account a post is written, and where. */
type PostPlacing = Pick<CreatePostRequest, 'userId' | 'instituteId' | 'category' | 'communityCategory'>;

export const postRequest = (values: PostValues, target: PostPlacing): CreatePostRequest => ({
  userId: target.userId,
  instituteId: target.instituteId,
  category: target.category,
  communityCategory: target.communityCategory,
  description: values.text.trim(),
  postType: 'POST',
  postVisibility: 'ANYONE',
  ...attachmentsOf(values),
});

export const UNDER_REVIEW = 'Your post is under review and will go live after approval.';

/** Why others do not see a new post yet; nothing when they do. */
export function pendingNotice(reviewedFirst: boolean, kind: UserKind | undefined) {
  if (reviewedFirst) return UNDER_REVIEW;
  if (kind !== 'CANDIDATE' && kind !== 'INDIVIDUAL') return undefined;
  return 'Your post has been submitted successfully and is pending review. You’ll be notified once it’s approved!';
}

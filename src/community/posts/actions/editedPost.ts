import type { Post } from '@/core/records/posts';

export const isDocument = ({ attachmentIds }: Pick<Post, 'attachmentIds'>) =>
  attachmentIds[0]?.attachmentType === 'PDF';

/** The title of a post's document; empty without one. */
export const documentTitle = (post: Post) => (isDocument(post) ? (post.attachmentIds[0]?.title ?? '') : '');

/** The fields of a post with a new text, and a new title of its document. */
export const withText = ({ attachmentIds }: Post, description: string, title: string): Partial<Post> => ({
  description,
  attachmentIds: attachmentIds.map((file) => (file.attachmentType === 'PDF' ? { ...file, title } : file)),
});

import type { Post } from '@/core/records/posts';

/** Others see the post: it neither waits for approval nor was declined. */
export const isPublished = ({ postVisibility }: Post) =>
  postVisibility !== 'BLOCKED' && postVisibility !== 'PENDING_APPROVAL';

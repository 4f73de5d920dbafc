import type { Post } from '@/core/store/posts';

/** Others see the post: it neither waits for approval nor was declined. */
export const isPublished = ({ postVisibility }: Post) =>
  postVisibility !== 'BLOCKED' && postVisibility !== 'PENDING_APPROVAL';

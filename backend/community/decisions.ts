import { randomUUID } from 'node:crypto';
import type { Post, PostVisibility } from './records';

/** One change of what a post's readers see. */
export type Decision = {
  id: string;
  postId: string;
  updatedTime: number;
  postVisibility: PostVisibility;
  /** Nobody, where it was the automatic check or the author's new attempt. */
  userId?: string;
};

/** The newest first. */
export function createDecisions(decisions: Decision[]) {
  const of = (post: Post) => decisions.filter(({ postId }) => postId === post.id);
  return {
    of,
    record(post: Post, postVisibility: PostVisibility, userId?: string) {
      post.postVisibility = postVisibility;
      decisions.unshift({ id: randomUUID(), postId: post.id, updatedTime: Date.now(), postVisibility, userId });
    },
    /** What the automatic check has declined stays in sight of the school. */
    isOpen(post: Post) {
      const [latest] = of(post);
      return (
        post.postVisibility === 'PENDING_APPROVAL' ||
        (post.postVisibility === 'BLOCKED' && latest !== undefined && !latest.userId)
      );
    },
  };
}

import type { Post } from '@/core/records/posts';
import { getuserId } from '@/core/session';
import { removeRecord } from '@/core/store/changeRecord';
import { deleteCommunityPost } from '../api';
import { decideOnPost } from './decideOnPost';

const review = async ({ id }: Post, postVisibility: 'ANYONE' | 'BLOCKED') =>
  decideOnPost({ postId: id, postVisibility, approverId: await getuserId() });

/** What is asked before something is done with a post that cannot be taken back. */
export const questions = {
  remove: {
    message:
      'Are you sure you want to delete this post? This action cannot be undone, and the post will be permanently removed.',
    yesText: 'Confirm',
    send: async ({ id }: Post) => {
      await deleteCommunityPost(id);
      removeRecord('post', id);
    },
  },
  accept: {
    message: 'Are you sure you want to approve this post? Once approved, it will be published and visible to all.',
    yesText: 'Approve',
    send: (post: Post) => review(post, 'ANYONE'),
  },
  decline: {
    message:
      'Are you sure you want to decline this post? This action will notify the creator and remove the post from the pending list.',
    yesText: 'Confirm',
    send: (post: Post) => review(post, 'BLOCKED'),
  },
} as const;

export type QuestionName = keyof typeof questions;

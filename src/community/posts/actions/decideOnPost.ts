import { Refusal } from '@/core/api/refusal';
import { forgetLaterPages } from '@/core/api/usePagedLoad';
import { removeRecord } from '@/core/store/changeRecord';
import { type Approval, updateApprovalStatus } from '../api';

/** Somebody else was quicker, or what it is about is gone. */
export const isDecided = (problem: unknown) =>
  problem instanceof Refusal && (problem.status === 409 || problem.status === 404);

/** For posts that came or went where the app cannot tell: only a feed's first page is read anew at each visit. */
export const renewFeeds = () => forgetLaterPages(['feed']);

function leaveLists(postId: string) {
  removeRecord('post', postId);
  renewFeeds();
}

/** Publishes or declines a pending post. Once that is decided, by whomever, it waits in no list any more. */
export async function decideOnPost(approval: Approval) {
  try {
    await updateApprovalStatus(approval);
  } catch (problem) {
    if (isDecided(problem)) leaveLists(approval.postId);
    throw problem;
  }
  leaveLists(approval.postId);
}

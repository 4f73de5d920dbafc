import { queryClient } from '@/core/api/queryClient';
import { Refusal } from '@/core/api/refusal';
import { removeRecord } from '@/core/store/changeRecord';
import { type Approval, updateApprovalStatus } from '../api';

/** Somebody else was quicker, or the post is gone. */
const isDecided = (problem: unknown) =>
  problem instanceof Refusal && (problem.status === 409 || problem.status === 404);

/** Publishes or declines a pending post. Once that is decided, by whomever, it waits in no list any more. */
export async function decideOnPost(approval: Approval) {
  try {
    await updateApprovalStatus(approval);
  } catch (problem) {
    if (isDecided(problem)) removeRecord('post', approval.postId);
    throw problem;
  }
  removeRecord('post', approval.postId);
  // Its place may be on a later page of a feed than the one that is read anew at the next visit.
  if (approval.postVisibility === 'ANYONE')
    void queryClient.invalidateQueries({ queryKey: ['feed'], refetchType: 'none' });
}

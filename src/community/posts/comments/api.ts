import { ask, askForAny, askToDelete } from '@/core/api/ask';
import { contentOf } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { type Comment, readComments } from '@/core/records/posts';

/** On a post or forum. */
export const getCommentsByActivityId = askForAny(
  (request: { activityId: string; userId: string | undefined }) => ({
    url: Apis.GetCommentsByActivity({ ...request, page: 0, size: 10 }),
    credentials: true,
  }),
  (contents): Comment[] => readComments(contentOf(contents)),
);

/** A comment, or a reply to one: then `activityId` is the comment's. */
export type CommentRequest = {
  activityId: string;
  userId: string;
  userComment: string;
  commentType?: 'REPLY';
  instituteId?: string;
};

export const createComment = ask((comment: CommentRequest) => {
  const body = new FormData();
  body.append('data', JSON.stringify(comment));
  return { method: 'POST', url: Apis.CreateComment, success: '201 CREATED', body, credentials: true };
});

export const editCommentPost = ask((body: { commentId: string; description: string }) => ({
  method: 'POST',
  url: Apis.EditComment,
  success: '202 ACCEPTED',
  body,
  credentials: true,
}));

export const deleteCommentPost = askToDelete((comment: { commentId: string }) => ({
  url: Apis.DeleteComment(comment),
  success: '202 ACCEPTED',
  credentials: true,
}));

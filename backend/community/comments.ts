/*
 * Reads, writes, edits and deletes comments on posts and other entities. Comments lie in one flat
 * array shared with the rest of the community; a parentId marks a reply, and the list route puts
 * replies under their comment. There is one level of replies: the create route refuses deeper
 * ones, and the list route would not show them. Editing and deleting both go through ownComment(),
 * which checks the author.
 */
import { randomUUID } from 'node:crypto';
import type { Context, Hono } from 'hono';
import { refuse, reply, success } from '../replies';
import { readFields, required } from '../requests';
import type { Sessions } from '../sessions';
import type { Community } from './community';
import { pageOf } from './lists';
import type { Comment } from './records';

type Sent = { activityId?: string; userId?: string; userComment?: string; commentType?: string };

/**
 * The fields come as JSON inside a form part named "data". JSON.parse checks no types, so the Sent
 * type is what the routes expect, not something proven here.
 */
async function readComment(context: Context): Promise<Sent> {
  const { data } = await context.req.parseBody();
  try {
    // As this stands inside the try, a missing part ends in the same 400 as broken JSON.
    return JSON.parse(required(data?.toString(), 'data'));
  } catch {
    return refuse(400, 'The part "data" is not JSON');
  }
}

export function addComments(app: Hono, community: Community, { signedIn }: Sessions) {
  const { comments, members, reactions } = community;

  app.get('/comment/getCommentsByActivityId/:id', signedIn, (context) => {
    const entityId = community.checkEntity(context.req.param('id'));
    // The first question comes before the app knows as whom it acts.
    const reader = members.reader(context, 'userId');
    const show = (comment: Comment) => {
      const { name, profileImage } = members.find(comment.userId) ?? {};
      const { id, userId, userComment, time } = comment;
      // Without a reader nobody may edit, and the comments are still shown.
      const edit = reader !== undefined && userId === reader.userId;
      return {
        id,
        userId,
        userComment,
        time,
        username: name,
        profileImage,
        edit,
        ...reactions.figures(id, reader?.userId),
      };
    };
    // Newest first, for comments and replies alike. The filter makes a copy, so the shared array
    // keeps its order.
    const about = comments.filter((each) => each.entityId === entityId).sort((one, other) => other.time - one.time);
    // Only comments of the first level are paged; their replies come along whole, however many
    // there are.
    const first = about.filter(({ parentId }) => !parentId);
    return context.json(
      success(
        pageOf(context, first, (comment) => ({
          ...show(comment),
          replies: about.filter(({ parentId }) => parentId === comment.id).map(show),
        })),
      ),
    );
  });

  app.post('/backend/comment/create', signedIn, async (context) => {
    const sent = await readComment(context);
    const actor = members.actor(context, sent.userId);
    community.checkEligible(actor.userId);
    const userComment = required(sent.userComment?.trim(), 'userComment');
    const activityId = required(sent.activityId, 'activityId');
    // The activityId names either a comment or the entity itself. If it is the id of a comment,
    // the new one becomes a reply to it.
    const parent = comments.find(({ id }) => id === activityId);
    // Without this check, a reply to a comment that has been deleted would go on as if its id were
    // that of an entity.
    if (sent.commentType === 'REPLY' && !parent) refuse(404, 'No such comment');
    if (parent?.parentId) refuse(400, 'A reply belongs to the comment, not to another reply');
    // A reply takes the entity of its parent, so both turn up in the same list.
    const entityId = parent?.entityId ?? community.checkEntity(activityId);
    community.checkMayTakePart(entityId, actor);
    if (!community.isCommentAllowed(entityId)) refuse(403, 'Comments are turned off here');
    comments.push({
      id: randomUUID(),
      entityId,
      parentId: parent?.id,
      userId: actor.userId,
      userComment,
      time: Date.now(),
    });
    return reply(context, 201);
  });

  /** A comment that the account that signed in has written. */
  function ownComment(context: Context, commentId: string | undefined) {
    const comment =
      comments.find(({ id }) => id === required(commentId, 'commentId')) ?? refuse(404, 'No such comment');
    // Refuses with 403 if the sign-in cannot act as the author.
    members.actor(context, comment.userId);
    return comment;
  }

  app.post('/backend/comment/edit', signedIn, async (context) => {
    const { commentId, description } = await readFields(context);
    const comment = ownComment(context, commentId);
    comment.userComment = required(description?.trim(), 'description');
    return reply(context, 202);
  });

  app.get('/backend/comment/delete/', signedIn, (context) => {
    const { id } = ownComment(context, context.req.query('commentId'));
    // Replies go together with their comment; left behind, they would belong to no comment in the
    // list.
    const remaining = comments.filter((each) => each.id !== id && each.parentId !== id);
    // The array is emptied and refilled in place because the community holds the same one.
    comments.splice(0, comments.length, ...remaining);
    return reply(context, 202);
  });
}

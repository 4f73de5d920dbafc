/*
 * Lets those responsible at a school see the posts that wait for a decision, decide on them and
 * read earlier decisions. openFor() finds the posts for both the count and the list, while the
 * update route checks the right to decide for its single post. The decisions themselves are kept
 * by the community's decisions object, which the routes and approvePosts() share.
 */
import type { Context, Hono } from 'hono';
import { refuse, reply, success } from '../replies';
import { readFields, required } from '../requests';
import type { Sessions } from '../sessions';
import type { Community } from './community';
import { typeMatch } from './filters';
import { pageOf } from './lists';
import type { Post } from './records';

/** A school looks at what its people have posted. */
export function addApprovals(app: Hono, community: Community, { signedIn }: Sessions) {
  const { members, posts, decisions } = community;

  /** Those that the reader may decide on, the longest waiting last. */
  function openFor(context: Context) {
    const reader = members.actor(context, context.req.query('postRequestingUserId'), 'postRequestingUserId');
    const school = members.schoolOf(required(context.req.query('instituteId'), 'instituteId'));
    const selves = members.selvesOf(context, reader);
    // The first filter makes a new array, so sorting does not change the order of the shared
    // posts.
    const open = posts
      .filter((post) => post.instituteId === school && !post.removed && decisions.isOpen(post))
      .filter((post) => community.mayDecide(selves, post))
      .sort((one, other) => other.createTime - one.createTime);
    return { reader, open };
  }

  // Counts only posts in PENDING_APPROVAL, whereas the list below shows whatever
  // decisions.isOpen() lets through.
  app.get('/backend/post/institute/count/pending_approval', signedIn, (context) =>
    context.json(success(openFor(context).open.filter((post) => post.postVisibility === 'PENDING_APPROVAL').length)),
  );

  app.get('/post/institute/pending_approval', signedIn, (context) => {
    const { reader, open } = openFor(context);
    const list = open.filter(typeMatch(context.req.query('newsFeedType')));
    const show = (post: Post) => ({
      ...community.show(post, reader, context),
      historyExists: decisions.of(post).length > 0,
    });
    return context.json(success(pageOf(context, list, show)));
  });

  app.post('/backend/post/update/status', signedIn, async (context) => {
    const { postId, postVisibility, approverId } = await readFields(context);
    const post = community.findPost(required(postId, 'postId'));
    const approver = members.actor(context, approverId, 'approverId');
    if (!community.mayDecide(members.selvesOf(context, approver), post)) refuse(403, 'This is not for you to decide');
    if (postVisibility !== 'ANYONE' && postVisibility !== 'BLOCKED') refuse(400, 'No such postVisibility');
    // When two people have the same post on their screens, the first decision stands and the
    // second gets a 409.
    if (post.postVisibility !== 'PENDING_APPROVAL') refuse(409, 'Somebody has decided on this post already');
    decisions.record(post, postVisibility, approver.userId);
    return reply(context, 202);
  });

  app.get('/post/history/list', signedIn, (context) => {
    const history = decisions.of(community.findPost(context.req.query('postId')));
    // The id of whoever decided is taken out and replaced by a name.
    return context.json(
      success(history.map(({ userId, ...decision }) => ({ ...decision, username: members.find(userId)?.name }))),
    );
  });

  return {
    approvePosts() {
      // Goes past the checks of the route and records the decision without an approver.
      for (const post of posts) if (post.postVisibility === 'PENDING_APPROVAL') decisions.record(post, 'ANYONE');
    },
  };
}

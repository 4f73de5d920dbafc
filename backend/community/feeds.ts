/*
 * Adds the routes that send lists of posts, and one that sends a single post. Each handler picks
 * its posts, narrows them by the query and lets `community.show` shape them for the reader. The
 * public feed and the ranking start from `community.published`, which has already dropped removed
 * and unpublished posts. The person's own lists start from all posts instead and rely on
 * `community.isVisible` to drop what these accounts may not see.
 */
import type { Context, Hono } from 'hono';
import { refuse, success } from '../replies';
import { required } from '../requests';
import type { Sessions } from '../sessions';
import type { Community } from './community';
import { customMatch, placeMatch, typeMatch } from './filters';
import { pageOf } from './lists';
import type { Member } from './members';
import type { Post } from './records';

/** The lists of posts. */
export function addFeeds(app: Hono, community: Community, { signedIn }: Sessions) {
  const { members, posts, comments, reactions } = community;
  // Sorts a copy, because `sort` works in place and `posts` is the array that the whole community
  // shares.
  const newestFirst = (list: Post[]) => [...list].sort((one, other) => other.createTime - one.createTime);

  const typeOf = (context: Context) => typeMatch(context.req.query('newsFeedType'));
  // The name serves twice, as the query parameter to read and as the label handed to
  // `members.actor`. The saved posts pass `userId` instead of the default.
  const readerOf = (context: Context, name = 'postRequestingUserId') =>
    members.actor(context, context.req.query(name), name);

  const sendPage = (context: Context, list: Post[], reader: Member | undefined) =>
    context.json(success(pageOf(context, list, (post) => community.show(post, reader, context))));

  /** Visitors see what is open to the whole community. */
  app.get('/post/getNewsFeed', (context) => {
    const isChosen = customMatch(context, {
      institute: ({ instituteId }: Post) => [instituteId],
      studentClass: (post: Post) => [community.classOf(post)],
    });
    // No sorting is needed here: `published` returns the newest first and the filters keep that
    // order.
    const list = community.published(members.spaceOf(context)).filter(placeMatch(context)).filter(typeOf(context));
    return sendPage(context, list.filter(isChosen), members.reader(context, 'postRequestingUserId'));
  });

  /** Open to visitors, who are sent a link to a post. */
  app.get('/post/getDetailsBySlug', (context) => {
    const slug = required(context.req.query('slug'), 'slug');
    const reader = members.reader(context, 'postRequestingUserId');
    const post = posts.find((each) => each.slug === slug);
    // A visitor gets an empty list, so `isVisible` lets through only published posts that are not
    // for a school alone, and `isEvidence` is false.
    const readers = reader ? [reader, ...members.actorsOf(context)] : [];
    // A hidden post gets the same answer as an unknown slug, so the reply does not tell that it
    // exists.
    if (!post || !(community.isVisible(post, readers) || community.isEvidence(post, readers))) {
      refuse(404, 'This post is not there any more');
    }
    return context.json(success(community.show(post, reader, context)));
  });

  // A comment weighs twice as much as a reaction, and replies count as comments: 3 reactions and 2
  // comments give 3 + 2 * 2 = 7 points.
  const popularity = ({ id }: Post) =>
    reactions.of(id).size + 2 * comments.filter(({ entityId }) => entityId === id).length;

  app.get('/post/top/rated', signedIn, (context) => {
    const rated = community.published().map((post) => ({ post, points: popularity(post) }));
    // The sort is stable, so posts with equal points stay in the order of `published`, newest
    // first.
    const list = rated.sort((one, other) => other.points - one.points).map(({ post }) => post);
    return sendPage(context, list, readerOf(context));
  });

  /** Posts of the account's own, from one school or from everywhere. */
  function sendOwn(context: Context, isMeant: (post: Post, actorIds: string[]) => boolean) {
    const reader = readerOf(context);
    const actors = [reader, ...members.actorsOf(context)];
    const school = members.spaceOf(context);
    const isType = typeOf(context);
    const actorIds = actors.map(({ userId }) => userId);
    // `isVisible` also drops the author's removed posts, so `isMeant` need not look for them.
    const list = newestFirst(posts).filter(
      (post) =>
        (!school || post.instituteId === school) &&
        isType(post) &&
        community.isVisible(post, actors) &&
        isMeant(post, actorIds),
    );
    return sendPage(context, list, reader);
  }

  app.get('/post/user/getNewsFeed', signedIn, (context) =>
    sendOwn(context, (post, ids) => ids.includes(post.userId) && post.postVisibility === 'ANYONE'),
  );

  /** Declined ones, too: these can be changed and sent again. */
  app.get('/post/candidate/pending_approval', signedIn, (context) =>
    sendOwn(context, (post, ids) => ids.includes(post.userId) && post.postVisibility !== 'ANYONE'),
  );

  /** What the account has reacted to or commented on. */
  app.get('/post/collaboration/getNewsFeed', signedIn, (context) =>
    sendOwn(
      context,
      ({ id, postVisibility }, ids) =>
        postVisibility === 'ANYONE' &&
        (ids.some((userId) => reactions.of(id).has(userId)) ||
          comments.some(({ entityId, userId }) => entityId === id && ids.includes(userId))),
    ),
  );

  // Sends the whole list without paging. `isSaved` also counts what the person's other accounts
  // saved, unless the reader is a `CANDIDATE`, and a saved post that is no longer visible drops
  // out.
  app.get('/featured/post/featured', signedIn, (context) => {
    const reader = readerOf(context, 'userId');
    const actors = members.actorsOf(context);
    const kept = posts.filter((post) => community.isSaved(post, reader, actors) && community.isVisible(post, actors));
    return context.json(success(newestFirst(kept).map((post) => community.show(post, reader, context))));
  });
}

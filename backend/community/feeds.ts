import type { Context, Hono } from 'hono';
import { categories, topics } from '../data/community/categories';
import { refuse, success } from '../replies';
import { required } from '../requests';
import type { Sessions } from '../sessions';
import type { Community, Post } from './community';
import { pageOf } from './lists';
import { classes, type Member, OPEN_COMMUNITY } from './members';

/** What the tabs of a category page hold. */
const feedTypes: Record<string, (post: Post) => boolean> = {
  LATEST: () => true,
  PHOTOS: ({ postType, attachmentType }) => postType === 'images' || attachmentType === 'IMAGE',
  VIDEOS: ({ postType, attachmentType }) => postType === 'video' || attachmentType === 'VIDEO',
  QUOTE: ({ postType, attachmentType }) => postType === 'POST' && !attachmentType,
  ARTICLES: ({ postType }) => postType === 'ARTICLE',
  DOCUMENTS: ({ attachmentType }) => attachmentType === 'PDF',
};

const isGiven = (value: string | undefined) => value !== undefined && !['', 'null', 'undefined'].includes(value);

/** The lists of posts. */
export function addFeeds(app: Hono, community: Community, { signedIn }: Sessions) {
  const { members, posts, comments, reactions } = community;
  const newestFirst = (list: Post[]) => [...list].sort((one, other) => other.createTime - one.createTime);

  const typeOf = (context: Context) =>
    feedTypes[required(context.req.query('newsFeedType'), 'newsFeedType')] ?? refuse(400, 'No such newsFeedType');
  const readerOf = (context: Context, name = 'postRequestingUserId') =>
    members.actor(context, context.req.query(name), name);

  /** A school's own space is for its people. */
  function schoolOf(context: Context) {
    const school = members.schoolOf(context.req.query('instituteId'));
    const isAtHome =
      !school || members.actorsOf(context).some(({ instituteId = OPEN_COMMUNITY }) => instituteId === school);
    return isAtHome ? school : refuse(403, 'You do not belong to this school');
  }

  const sendPage = (context: Context, list: Post[], reader: Member) =>
    context.json(success(pageOf(context, list, (post) => community.show(post, reader, context))));

  app.get('/post/getNewsFeed', signedIn, (context) => {
    const { communityCategory = '', category, customFilterType, customFilter } = context.req.query();
    const matches = [typeOf(context)];
    if (communityCategory !== 'all') {
      const { key } = categories.find(({ slug }) => slug === communityCategory) ?? refuse(404, 'No such community');
      matches.push((post) => post.communityCategory === key);
    }
    if (isGiven(category) && category !== 'all') {
      if (!topics.some((topic) => topic === category)) refuse(400, 'No such topic');
      matches.push((post) => post.category === category);
    }
    if (isGiven(customFilterType)) matches.push(customMatch(customFilterType ?? '', customFilter ?? ''));
    const list = community.published(schoolOf(context)).filter((post) => matches.every((match) => match(post)));
    return sendPage(context, list, readerOf(context));
  });

  function customMatch(type: string, filter: string) {
    const wanted = isGiven(filter) ? filter.split(',') : [];
    const isWanted = (value: string | undefined) => wanted.length === 0 || wanted.includes(value ?? '');
    if (type === 'institute') return ({ instituteId }: Post) => isWanted(instituteId);
    if (type !== 'studentClass') refuse(400, 'No such customFilterType');
    if (wanted.some((each) => !classes.includes(each))) refuse(400, 'No such class');
    return ({ userId }: Post) => isWanted(members.find(userId)?.studentClass);
  }

  /** Open to visitors, who are sent a link to a post. */
  app.get('/post/getDetailsBySlug', (context) => {
    const slug = required(context.req.query('slug'), 'slug');
    const reader = isGiven(context.req.query('postRequestingUserId')) ? readerOf(context) : undefined;
    const post = posts.find((each) => each.slug === slug);
    if (!post || !community.isVisible(post, reader ? [reader, ...members.actorsOf(context)] : [])) {
      refuse(404, 'This post is not there any more');
    }
    return context.json(success(community.show(post, reader, context)));
  });

  const popularity = ({ id }: Post) =>
    reactions.of(id).size + 2 * comments.filter(({ entityId }) => entityId === id).length;

  app.get('/post/top/rated', signedIn, (context) => {
    const rated = community.published().map((post) => ({ post, points: popularity(post) }));
    const list = rated.sort((one, other) => other.points - one.points).map(({ post }) => post);
    return sendPage(context, list, readerOf(context));
  });

  /** Posts of the account's own, from one school or from everywhere. */
  function sendOwn(context: Context, isMeant: (post: Post, actorIds: string[]) => boolean) {
    const reader = readerOf(context);
    const actors = [reader, ...members.actorsOf(context)];
    const school = schoolOf(context);
    const isType = typeOf(context);
    const actorIds = actors.map(({ userId }) => userId);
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

  app.get('/featured/post/featured', signedIn, (context) => {
    const reader = readerOf(context, 'userId');
    const actors = members.actorsOf(context);
    const kept = posts.filter((post) => community.isSaved(post, reader, actors) && community.isVisible(post, actors));
    return context.json(success(newestFirst(kept).map((post) => community.show(post, reader, context))));
  });

  app.get('/forum/top/rated', signedIn, (context) => {
    readerOf(context, 'requestingUserId');
    const repliesTo = (id: string) => comments.filter(({ entityId }) => entityId === id).length;
    const school = schoolOf(context);
    const list = community.forums
      .map((forum) => ({ ...forum, commentCount: repliesTo(forum.id), username: members.find(forum.userId)?.name }))
      .filter(({ userId }) => !school || members.find(userId)?.instituteId === school)
      .sort((one, other) => other.commentCount - one.commentCount);
    return context.json(success(pageOf(context, list, (forum) => forum)));
  });
}

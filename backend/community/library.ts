import type { Context, Hono } from 'hono';
import { success } from '../replies';
import type { Community } from './community';
import { countByType, placeMatch, typeMatch } from './filters';
import { isGiven, pageOf } from './lists';
import type { Post } from './records';

/** Plain texts are read in the feeds, not kept in the library. */
export const isInLibrary = (post: Post) => !typeMatch('QUOTE')(post);

/** The library and the feeds on one subject: all open to visitors. */
export function addLibrary(app: Hono, community: Community) {
  const { members, forumBook, projectBook } = community;

  const sendPosts = (context: Context, isMeant: (post: Post) => boolean) => {
    const reader = members.reader(context, 'postRequestingUserId');
    const list = community.published().filter(isMeant);
    return context.json(success(pageOf(context, list, (post) => community.show(post, reader, context))));
  };
  const ofType = (context: Context) => typeMatch(context.req.query('newsFeedType'));

  app.get('/post/community/library', (context) => {
    const [isType, isPlace] = [ofType(context), placeMatch(context)];
    return sendPosts(context, (post) => isType(post) && isPlace(post));
  });

  app.get('/backend/post/library/count_by_type', (context) => {
    const isPlace = placeMatch(context);
    const posts = community.published().filter(isPlace);
    const counts = countByType(posts).filter(({ type }) => type !== 'QUOTE');
    const others = [
      { type: 'FORUM', postCount: forumBook.published().filter(isPlace).length },
      { type: 'PROJECT', postCount: projectBook.published().filter(isPlace).length },
    ];
    return context.json(success([...counts, ...others]));
  });

  /** What schools and their teachers tell; or what was added to one project, by anybody. */
  app.get('/post/unauth/getNewsFeed', (context) => {
    const isType = ofType(context);
    const { entityId } = context.req.query();
    if (isGiven(entityId)) return sendPosts(context, (post) => isType(post) && post.entityId === entityId);
    return sendPosts(
      context,
      (post) => isType(post) && ['INSTITUTE', 'FACULTY'].includes(members.find(post.userId)?.type ?? ''),
    );
  });

  app.get('/post/junior/reporter', (context) => {
    const isType = ofType(context);
    return sendPosts(context, (post) => isType(post) && post.category === 'JUNIOR_REPORTERS');
  });

  /** Students with a picture, a class and a school. */
  app.get('/post/student/spotlight', (context) =>
    sendPosts(
      context,
      (post) => post.category === 'STUDENT_SPOTLIGHTS' && Boolean(post.studentClass) && post.attachmentIds.length > 0,
    ),
  );
}

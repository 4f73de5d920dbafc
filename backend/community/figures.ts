/*
 * Counts posts, forums and projects and ranks the people behind them. `contributionsTo` brings the
 * three kinds into one form by giving each entry a list `userIds`, so the routes can count and
 * rank without knowing what an entry is. The rankings of schools and of users skip that choice and
 * use the published posts of the whole community.
 */
import type { Context, Hono } from 'hono';
import { institutes } from '../data/accounts';
import { categories } from '../data/community/categories';
import { success } from '../replies';
import type { Sessions } from '../sessions';
import type { Community } from './community';
import { isInLibrary } from './library';
import { mostFrequent, pageOf } from './lists';
import type { Member } from './members';
import type { Post } from './records';

/** Who has contributed how much, and where. */
export function addFigures(app: Hono, community: Community, { signedIn }: Sessions) {
  const { members, published, forumBook, projectBook, comments } = community;

  /** What the library, the forums, the projects or the feeds hold, each with its people. */
  function contributionsTo(context: Context) {
    const { communityLibrary, forumView, projectView, instituteId } = context.req.query();
    const school = members.schoolOf(instituteId);
    // Only the author stands for a post; those who comment on it are not counted, unlike with
    // forums.
    const written = (posts: Post[]) => posts.map((post) => ({ ...post, userIds: [post.userId] }));
    const discussed = forumBook.published(school).map((forum) => {
      const answers = comments.filter(({ entityId }) => entityId === forum.id);
      // The set removes repeats among the answers only. With author A and comments by B, B and A
      // the list is A, B, A, so whoever counts people has to remove repeats again.
      return { ...forum, userIds: [forum.userId, ...new Set(answers.map(({ userId }) => userId))] };
    });
    const done = projectBook.published(school).map((project) => ({ ...project, userIds: project.participantUserIds }));
    // The order decides when several flags are set: `forumView` wins over `projectView`, and both
    // win over `communityLibrary`. With no flag only posts are returned.
    if (forumView === 'true') return discussed;
    if (projectView === 'true') return done;
    const posts = published(school);
    return communityLibrary === 'true'
      ? [...written(posts.filter(isInLibrary)), ...discussed, ...done]
      : written(posts);
  }

  // An id that `members.find` does not know becomes an empty array, which `flatMap` drops, so the
  // ranking has no gaps.
  const contributors = (contributions: { userIds: string[] }[]) =>
    mostFrequent(contributions.flatMap(({ userIds }) => userIds)).flatMap((id) => members.find(id) ?? []);
  const person = ({ userId, name, type, profileImage }: Member) => ({
    userId,
    name,
    type: type.toLowerCase(),
    profileImageurl: profileImage,
  });

  /** Visitors see these, too. */
  app.get('/backend/post/community/stats', (context) => {
    const contributions = contributionsTo(context);
    // Goes through the categories rather than the contributions, so a category without entries is
    // still sent, with zeros.
    return context.json(
      success(
        categories.map(({ key, ...data }) => {
          const inCategory = contributions.filter(({ communityCategory }) => communityCategory === key);
          // Somebody with three entries in a category counts once there, but counts again in each
          // other category they contributed to.
          const uniqueUserCount = new Set(inCategory.flatMap(({ userIds }) => userIds)).size;
          return { communityCategory: key, postCount: inCategory.length, uniqueUserCount, data };
        }),
      ),
    );
  });

  app.get('/backend/post/stats', (context) => {
    const contributions = contributionsTo(context);
    return context.json(success({ collaborations: contributions.length, members: contributors(contributions).length }));
  });

  app.get('/post/top/institute', signedIn, (context) => {
    const ids = mostFrequent(published().map(({ instituteId }) => instituteId));
    // Ids without an institute are dropped before the cut to five, so they do not use up a place.
    const schools = ids.flatMap((id) => institutes.find((each) => each.id === id) ?? []);
    return context.json(
      success(
        schools.slice(0, 5).map(({ id, name, city }) => ({
          instituteId: id,
          name,
          profileImageurl: members.find(id)?.profileImage,
          addressDetail: { city },
        })),
      ),
    );
  });

  // Each post is wrapped as a contribution of its author alone, so that `contributors` can rank by
  // the number of posts. Without a `limit` five people are sent.
  app.get('/post/top/users', signedIn, (context) =>
    context.json(
      success(
        contributors(published().map(({ userId }) => ({ userIds: [userId] })))
          .slice(0, Number(context.req.query('limit') ?? 5))
          .map(person),
      ),
    ),
  );

  app.get('/post/members', (context) => {
    // `pageOf` shapes people with `person`, and its result is rebuilt because this reply carries
    // `totalPages` inside `page`.
    const { content, totalPages } = pageOf(context, contributors(contributionsTo(context)), person);
    return context.json(success({ content, page: { totalPages } }));
  });
}

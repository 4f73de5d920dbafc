/*
 * Lists the published posts of a school that are marked for its next issue, to the school's staff.
 * The marks are read from the community's shared set at each request, so one that is added or
 * removed elsewhere shows the next time.
 */
import type { Hono } from 'hono';
import type { Community } from '../community/community';
import { isGiven, pageOf } from '../community/lists';
import { refuse, success } from '../replies';
import { required } from '../requests';
import type { Sessions } from '../sessions';

/** What a school's people have chosen for the next issue. */
export function addSavedPosts(app: Hono, community: Community, { signedIn }: Sessions) {
  const { members, inMagazine } = community;

  app.get('/backend/post/saved-magazine-data', signedIn, (context) => {
    const { instituteId, userId, studentClass } = context.req.query();
    required(userId, 'userId');
    const school = members.schoolOf(required(instituteId, 'instituteId'));
    // The actor found here also decides below how the posts are shown.
    const reader = members.actorsOf(context).find((actor) => community.isStaff(actor, school));
    if (!reader) refuse(403, 'This is for the teachers of the school');
    // A marked post that is not among the published ones is left out. Without a class, posts of
    // all classes stay.
    const posts = community
      .published(school)
      .filter(({ id }) => inMagazine.has(`${school} ${id}`))
      .filter((post) => !isGiven(studentClass) || community.classOf(post) === studentClass);
    return context.json(
      success(
        pageOf(context, posts, (post) => ({
          ...community.show(post, reader, context),
          userType: members.find(post.userId)?.type,
        })),
      ),
    );
  });
}

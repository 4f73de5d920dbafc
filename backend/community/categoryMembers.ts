/*
 * Lists the members of a community, offers people who could join, and adds them. The rights come
 * from the memberships themselves: whoever is ADMIN in a community may add people from their own
 * schools. The list of candidates and the create route both use candidatesFor(), so what is
 * offered and what is accepted follow the same rule.
 */
import type { Context, Hono } from 'hono';
import { type CategoryKey, categories } from '../data/community/categories';
import { refuse, reply, success } from '../replies';
import { readRecord, required } from '../requests';
import type { Sessions } from '../sessions';
import type { Community } from './community';
import { pageOf } from './lists';
import type { Member } from './members';
import type { MemberType } from './records';

const isMemberType = (value: string): value is MemberType => ['ADMIN', 'MENTOR', 'USER'].includes(value);
const memberTypeOf = (value = '') => (isMemberType(value) ? value : refuse(400, 'No such memberType'));
/** The app names a community with "_" or "-" between the words. */
const categoryOf = (value: string | undefined) => {
  // "ART-AND-CRAFT" becomes "ART_AND_CRAFT", the form in which the keys are compared.
  const asked = required(value, 'communityCategory').replaceAll('-', '_');
  return categories.find(({ key }) => key === asked)?.key ?? refuse(404, 'No such community');
};
const show = ({ userId, name, email, profileImage }: Member) => ({
  userId,
  userName: name,
  email,
  imageUrl: profileImage,
});

/** Who belongs to a community, in which role, and who may let others in. */
export function addCategoryMembers(app: Hono, { members, memberships }: Community, { signedIn }: Sessions) {
  // Without a type this gives the members in all roles. It reads memberships at each call, so
  // somebody just added counts at once.
  const idsIn = (category: CategoryKey, type?: MemberType) =>
    memberships
      .filter(({ communityCategory, memberType }) => communityCategory === category && (!type || memberType === type))
      .map(({ userId }) => userId);
  // One sign-in can act as several members; it is enough that one of them is an admin.
  const mayAdd = (context: Context, category: CategoryKey) =>
    members.actorsOf(context).some(({ userId }) => idsIn(category, 'ADMIN').includes(userId));

  /** People of the administrator's own schools, who are not in yet. */
  function candidatesFor(context: Context, category: CategoryKey) {
    // Others get an empty list instead of an error.
    if (!mayAdd(context, category)) return [];
    const known = idsIn(category);
    // Returning an empty array inside flatMap drops actors who have no school.
    const schools = members.actorsOf(context).flatMap(({ instituteId }) => instituteId ?? []);
    return members
      .everybody()
      .filter(
        ({ userId, type, instituteId }) =>
          type !== 'INSTITUTE' && schools.includes(instituteId ?? '') && !known.includes(userId),
      );
  }

  app.get('/community-member/public/get-community-member-list', signedIn, (context) => {
    const { communityCategory, memberType } = context.req.query();
    const ids = idsIn(categoryOf(communityCategory), memberTypeOf(memberType));
    // Ids without a member behind them are left out before paging.
    const found = ids.flatMap((id) => members.find(id) ?? []);
    return context.json(success(pageOf(context, found, show)));
  });

  app.get('/community-member/get-associated-user-list', signedIn, (context) => {
    const { communityCategory, memberType } = context.req.query();
    // The role is only checked here; the candidates do not depend on it.
    memberTypeOf(memberType);
    const found = candidatesFor(context, categoryOf(communityCategory));
    return context.json(success(pageOf(context, found, show).content));
  });

  app.get('/community-member/add/member/permission', signedIn, (context) => {
    // Called for its check alone: the answer below is worked out from the sign-in, not from this
    // userId.
    members.actor(context, context.req.query('userId'));
    return context.json(success(mayAdd(context, categoryOf(context.req.query('communityCategory')))));
  });

  app.post('/community-member/create', signedIn, async (context) => {
    const { communityCategory, memberType, userIds } = await readRecord(context);
    const category = categoryOf(communityCategory?.toString());
    const type = memberTypeOf(memberType?.toString());
    if (!Array.isArray(userIds) || userIds.length === 0) refuse(400, 'userIds is missing');
    if (!mayAdd(context, category)) refuse(403, 'Only the admins of a community add members');
    const candidates = candidatesFor(context, category).map(({ userId }) => userId);
    // All or nothing: a single id that is unknown, from another school or already in the community
    // stops the whole request before anything is added.
    if (!userIds.every((id) => candidates.includes(id))) refuse(409, 'One of them cannot be added');
    memberships.push(...userIds.map((userId) => ({ communityCategory: category, userId, memberType: type })));
    return reply(context, 201);
  });
}

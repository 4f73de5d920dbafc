import type { Context, Hono } from 'hono';
import { institutes } from '../data/accounts';
import { categories, topics } from '../data/community/categories';
import { refuse, success } from '../replies';
import { required } from '../requests';
import type { Sessions } from '../sessions';
import { type Community, reviewsFirst } from './community';
import type { Member } from './members';

/** The kinds of account behind each role in which people post. */
const roles: Record<string, string[]> = {
  CANDIDATE: ['CANDIDATE', 'INDIVIDUAL'],
  ADMIN: ['INSTITUTE'],
  FACULTY: ['FACULTY'],
};

/** In which roles and where a contact may post, and what is looked at first. */
export function addRights(app: Hono, { members, restricted, committee, isStaff }: Community, { signedIn }: Sessions) {
  /** The app sends 0 for a missing phone number. Its accounts may ask about themselves and those linked to them. */
  function identitiesOf(context: Context) {
    const { mobile, email } = context.req.query();
    if (!mobile && !email) refuse(400, 'mobile or email is missing');
    const known = members.actorsOf(context).map(({ userId }) => userId);
    return members.identitiesOf({ mobile, email }).filter(({ userId }) => known.includes(userId));
  }

  /** Somebody with a school posts there, and not in the open community. */
  function inRole(identities: Member[], role: string) {
    const kinds = roles[role] ?? refuse(400, 'No such role');
    const hasSchool = identities.some(({ instituteId }) => instituteId);
    return identities.filter(({ type, instituteId }) => kinds.includes(type) && (instituteId || !hasSchool));
  }

  app.get('/post/get/associated/entity', signedIn, (context) => context.json(success(identitiesOf(context))));

  app.get('/post/get/permission', signedIn, (context) => {
    const identities = identitiesOf(context);
    const may = (role: string) => inRole(identities, role).length > 0;
    return context.json(success({ candidate: may('CANDIDATE'), admin: may('ADMIN'), faculty: may('FACULTY') }));
  });

  app.get('/post/get/associated/institute', signedIn, (context) => {
    const found = inRole(identitiesOf(context), required(context.req.query('type'), 'type'));
    // One entry for each school, also for a parent of two.
    const places = new Map(found.reverse().map((member) => [member.instituteId, member]));
    return context.json(
      success(
        [...places.values()].reverse().map(({ instituteId, userId, name }) => ({
          instituteId,
          name: institutes.find(({ id }) => id === instituteId)?.name ?? name,
          userId,
          categoryMap: categories.map(({ key }) => key),
          // Only teachers and schools put students into the spotlight.
          topicMap: topics.filter(
            (topic) => topic !== 'STUDENT_SPOTLIGHTS' || context.req.query('type') !== 'CANDIDATE',
          ),
        })),
      ),
    );
  });

  /** Projects are for teachers and schools. */
  app.get('/project/get/permission', signedIn, (context) => {
    const identities = identitiesOf(context);
    const may = (role: string) => inRole(identities, role).length > 0;
    return context.json(success({ candidate: false, admin: may('ADMIN'), faculty: may('FACULTY') }));
  });

  /** Who opens forums and approves posts: teachers, the school, and the students on its committee. */
  app.get('/forum/permission', signedIn, (context) => {
    const school = members.schoolOf(required(context.req.query('instituteId'), 'instituteId'));
    const member = members.find(required(context.req.query('userId'), 'userId'));
    const create = member && school && (isStaff(member, school) || committee.manages(member, school));
    return context.json(success({ create: Boolean(create) }));
  });

  const isReviewing = (context: Context) =>
    reviewsFirst(members.schoolOf(required(context.req.query('instituteId'), 'instituteId')) ?? '');

  app.get('/subscription/valid/entity-permission', signedIn, (context) =>
    context.json(success({ aiApproval: isReviewing(context) })),
  );
  app.get('/subscription/check/institute/ai-approval', signedIn, (context) =>
    context.json(success(isReviewing(context))),
  );

  app.get('/recommend/users/get-post-eligibility-status', signedIn, (context) => {
    const { userId } = members.actor(context, context.req.query('userId'));
    return context.json({ status: 200, data: !restricted.has(userId) });
  });

  /** Whether somebody has a role besides that of a reader. */
  app.get('/individual/active-roles-apart-individual', signedIn, (context) => {
    const { userId } = context.req.query();
    const member = members.find(userId);
    const isAtSchool = member?.instituteId || members.actorsOf(context).some(({ instituteId }) => instituteId);
    return context.json(success(Boolean(isAtSchool)));
  });
}

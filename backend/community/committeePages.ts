/*
 * Offers the routes by which a school sees and changes its approval committee. Reading goes
 * through schoolOf(), which leaves the choice of space to members.spaceOf(); changing goes through
 * checkSchool(), which lets in the school's own account alone. The two routes that change an entry
 * share findEntry(), adding and updating share readMembership(), and the committee object does the
 * actual work and keeps the history. The last route lists the people of a school by kind.
 */
import type { Context, Hono } from 'hono';
import type { People } from '../people';
import { refuse, reply, success } from '../replies';
import { readFields, readRecord, required } from '../requests';
import type { Sessions } from '../sessions';
import type { CommitteeMember } from './committee';
import type { Community } from './community';
import { classes } from './members';

/** A school decides who looks after its posts. */
export function addCommittee(app: Hono, people: People, { committee, members }: Community, { signedIn }: Sessions) {
  /** The school's people and its administrators see the committee. */
  const schoolOf = (context: Context) => {
    // Checks only that the parameter is there; spaceOf() then works from the request itself.
    required(context.req.query('instituteId'), 'instituteId');
    return members.spaceOf(context);
  };

  app.get('/approval/committee/get', signedIn, (context) => {
    const member = members.find(required(context.req.query('userId'), 'userId'));
    const status = member && committee.stateOf(member);
    // Somebody who is unknown or not on the committee gets an empty object, not an error.
    return context.json(success(status ? { status } : {}));
  });

  app.get('/approval/committee/list', signedIn, (context) => {
    const school = schoolOf(context);
    // Deleted members are listed too, with their deleted flag.
    const list = committee.list.filter(({ instituteId }) => instituteId === school);
    // The periods are left out here; the history route gives them for one member.
    return context.json(
      success(
        list.map(({ periods, ...entry }) => {
          const { name, type, profileImage } = members.find(entry.userId) ?? {};
          return { ...entry, username: name, userType: type, profileImageurl: profileImage };
        }),
      ),
    );
  });

  app.get('/backend/approval/commmittee/history', signedIn, (context) => {
    const school = schoolOf(context);
    const userId = required(context.req.query('userId'), 'userId');
    const entry = committee.list.find((each) => each.instituteId === school && each.userId === userId);
    return context.json(success(entry?.periods ?? refuse(404, 'No such member')));
  });

  function checkSchool(context: Context, instituteId: string | undefined) {
    // Being a teacher or an enabled committee member of the school is not enough: one of the
    // actors must be of type INSTITUTE.
    const isOwn = members
      .actorsOf(context)
      .some((each) => each.type === 'INSTITUTE' && each.instituteId === instituteId);
    return instituteId && isOwn ? instituteId : refuse(403, 'Only the school itself chooses its committee');
  }

  const isAtSchool = (userId: string, instituteId: string) => members.find(userId)?.instituteId === instituteId;

  async function readMembership(context: Context) {
    const { id, instituteId, studentClass, type, userId } = await readRecord(context);
    // The right is checked before type and classes, so a stranger gets a 403 whatever else the
    // request holds.
    const school = checkSchool(context, members.schoolOf(required(instituteId?.toString(), 'instituteId')));
    if (type !== 'POST') refuse(400, 'A committee looks after posts only');
    if (!Array.isArray(studentClass) || studentClass.length === 0) refuse(400, 'studentClass is missing');
    // One unknown class refuses the whole request, so nothing is saved in part.
    const chosen = studentClass.map((name) => classes.find((each) => each === name) ?? refuse(400, 'No such class'));
    return { id: id?.toString(), school, chosen, userId: required(userId?.toString(), 'userId') };
  }

  function findEntry(context: Context, id: string | undefined): CommitteeMember {
    const entry = committee.list.find((each) => each.id === required(id, 'id')) ?? refuse(404, 'No such member');
    // Comes before the look at deleted, so another school gets a 403 for a deleted entry as well.
    checkSchool(context, entry.instituteId);
    return entry.deleted ? refuse(409, 'This member has been deleted') : entry;
  }

  app.post('/backend/approval/commmittee/add', signedIn, async (context) => {
    const { school, chosen, userId } = await readMembership(context);
    // Only somebody who belongs to the school now can be added.
    if (!isAtSchool(userId, school)) refuse(404, 'Nobody of this school');
    if (committee.list.some((each) => each.userId === userId && each.instituteId === school)) {
      refuse(409, `${members.find(userId)?.name} is on the committee already`);
    }
    committee.add(userId, school, chosen);
    return reply(context, 201);
  });

  app.post('/backend/approval/commmittee/update', signedIn, async (context) => {
    const { id, chosen, userId } = await readMembership(context);
    const entry = findEntry(context, id);
    // The request names both the entry and the person, and the two have to fit; an update cannot
    // hand an entry to somebody else.
    if (entry.userId !== userId) refuse(400, 'This is another member');
    // New classes begin a new period, which would leave a disabled member with an open one.
    if (entry.status === 'DISABLE') refuse(409, 'Please enable this member first');
    committee.setClasses(entry, chosen);
    return reply(context, 202);
  });

  app.post('/backend/approval/commmittee/update/status', signedIn, async (context) => {
    const { id, status } = await readFields(context);
    const entry = findEntry(context, id);
    if (status !== 'ENABLE' && status !== 'DISABLE') refuse(400, 'No such status');
    // Somebody who has left the school can still be disabled, but not enabled again.
    if (status === 'ENABLE' && !isAtSchool(entry.userId, entry.instituteId)) {
      refuse(409, `${members.find(entry.userId)?.name} does not belong to this school any more`);
    }
    committee.setStatus(entry, status);
    return reply(context, 202);
  });

  /** The people of a school by their kinds; "INSTITUTE" stands for all of them. */
  app.get('/master/user/list', signedIn, (context) => {
    const school = schoolOf(context);
    const kinds = required(context.req.query('userType'), 'userType').split(',');
    // Administrators are found by the schools in their individual profiles, not by an instituteId
    // of their own, and get the type ADMIN for this list.
    const admins = people.profiles.individual
      .filter(({ instituteAdminList = [] }) => instituteAdminList.some(({ instituteId }) => instituteId === school))
      .map(({ userId, name }) => ({ userId, name, type: 'ADMIN' }));
    // The account of the school itself is no person and stays out.
    const users = members.everybody().filter(({ type, instituteId }) => instituteId === school && type !== 'INSTITUTE');
    // "ADMIN" alone gives the administrators; as soon as "INSTITUTE" is among the kinds, the
    // others make no difference.
    const chosen = [...users, ...admins].filter(({ type }) => kinds.includes('INSTITUTE') || kinds.includes(type));
    return context.json(success(chosen.map(({ userId, name, type }) => ({ userId, username: name, type }))));
  });
}

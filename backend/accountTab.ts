import type { Context, Hono } from 'hono';
import type { People } from './people';
import { refuse, reply, success } from './replies';
import { readFields, required } from './requests';
import type { Sessions } from './sessions';

const GRACE_PERIOD = 72 * 60 * 60 * 1000;

/** What the Account tab asks for: roles, the primary profile, and the deletion of an account. */
export function addAccountTab(app: Hono, people: People, { signedIn }: Sessions) {
  const query = (context: Context, name: string) => required(context.req.query(name), name);
  const { individual, faculty } = people.profiles;

  app.get('/user/candidateStatus', signedIn, (context) => {
    const userId = query(context, 'userId');
    const student = people.profiles.user.find((each) => each.userId === userId);
    return context.json(success(student?.leftTime ? 'INACTIVE' : 'ACTIVE'));
  });

  /** Teachers and schools collect for the magazine; students do not. */
  const actsForSchool = (userId: string) =>
    faculty.some((each) => each.userId === userId) ||
    people.accounts.some(({ user }) => user.type === 'INSTITUTE' && [user.id, user.userId].includes(userId));

  const admins = () => individual.flatMap(({ instituteAdminList = [] }) => instituteAdminList);

  app.get('/magazine/config/is-magazine-applicable', signedIn, (context) => {
    const userId = query(context, 'userId');
    return context.json(success(actsForSchool(userId) || admins().some(({ id }) => id === userId)));
  });

  app.get('/institute/admin/getById', signedIn, (context) => {
    const [instituteId, id] = [query(context, 'instituteId'), query(context, 'id')];
    const admin = admins().find((each) => each.id === id && each.instituteId === instituteId);
    return context.json(success(admin ?? refuse(404, 'No such administrator')));
  });

  app.put('/user/update_default_profile', signedIn, (context) => {
    const userId = query(context, 'userId');
    const linked = individual
      .map(({ instituteAdminList = [], facultyList = [], studentList = [] }) => [
        ...instituteAdminList,
        ...facultyList,
        ...studentList,
      ])
      .filter((entries) => entries.some((entry) => entry.userId === userId));
    if (linked.length === 0) refuse(404, 'No such profile');
    for (const entry of linked.flat()) Object.assign(entry, { defaultProfile: entry.userId === userId });
    return reply(context, 202);
  });

  /** When each account that has asked for it is deleted. */
  const deletions = new Map<string, number>();
  const known = (userId: string) =>
    people.accounts.some(({ user }) => user.userId === userId) ? userId : refuse(404, 'No such account');

  app.get('/profile/deletion/status', signedIn, (context) => {
    const end = deletions.get(known(query(context, 'userId')));
    const timeLeftForDeletion = end ? Math.max(0, end - Date.now()) : 0;
    return context.json(success({ deletionAllowed: end === undefined, timeLeftForDeletion }));
  });

  app.post('/profile/deletion/request', signedIn, async (context) => {
    const { userId, reason, description } = await readFields(context);
    required(reason, 'reason');
    if (reason === 'OTHER') required(description, 'description');
    const id = known(required(userId, 'userId'));
    if (deletions.has(id)) refuse(409, 'The deletion has been requested already');
    deletions.set(id, Date.now() + GRACE_PERIOD);
    return context.json(success());
  });

  app.get('/profile/deletion/cancel', signedIn, (context) => {
    if (!deletions.delete(query(context, 'userId'))) refuse(404, 'No deletion has been requested');
    return context.json(success());
  });
}

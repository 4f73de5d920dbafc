/*
 * Serves the configurations that tie one user to the classes whose magazine they make, and lets a
 * school add one or switch it on and off. The seeded entries are copied into an array that the
 * routes share, so changes last as long as the app they were added to. Each route asks the same
 * helper whether the signed-in account acts as the institute before it shows or changes anything.
 */
import { randomUUID } from 'node:crypto';
import type { Context, Hono } from 'hono';
import type { Community } from '../community/community';
import { pageOf } from '../community/lists';
import { accounts } from '../data/accounts';
import { compilers } from '../data/magazine';
import { schoolClasses } from '../data/school/subjects';
import { refuse, reply, success } from '../replies';
import { readRecord, required } from '../requests';
import type { Sessions } from '../sessions';
import { textsIn } from '../values';

/** Who makes the magazine of which classes. */
export function addCompilers(app: Hono, { members }: Community, { signedIn }: Sessions) {
  // The spread makes new objects, so a later status change leaves the imported entries as they
  // were.
  const configs = compilers.map(({ isActive, ...compiler }, index) => ({
    ...compiler,
    id: `magazine-${index + 1}`,
    instituteId: accounts.institute.user.id,
    magazineConfigStatus: isActive ? 'ACTIVE' : 'INACTIVE',
  }));

  /** The school, if the account that signed in acts for it. */
  function managed(context: Context, id: string | undefined) {
    const school = members.schoolOf(required(id, 'instituteId'));
    // Belonging to the school is not enough: one of the account's actors must be the institute
    // itself.
    const isSchool = members.actorsOf(context).some((each) => each.type === 'INSTITUTE' && each.instituteId === school);
    return school && isSchool ? school : refuse(403, 'You do not run this school');
  }

  app.get('/magazine/config/list', signedIn, (context) => {
    const school = managed(context, context.req.query('instituteId'));
    const own = configs.filter(({ instituteId }) => instituteId === school);
    const show = (config: (typeof configs)[number]) => ({ ...config, userName: members.find(config.userId)?.name });
    return context.json(success(pageOf(context, own, show)));
  });

  app.put('/magazine/config/update-status', signedIn, async (context) => {
    const { id, status } = await readRecord(context);
    const config = configs.find((each) => each.id === id) ?? refuse(404, 'No such configuration');
    // The school comes from the stored configuration, as the body brings just an id and a status.
    managed(context, config.instituteId);
    // An unknown status is refused before the assignment, so the old one stays.
    config.magazineConfigStatus = status === 'ACTIVE' || status === 'INACTIVE' ? status : refuse(400, 'No such status');
    return reply(context, 202);
  });

  app.post('/magazine/config/create', signedIn, async (context) => {
    const { instituteId, userId, studentClass } = await readRecord(context);
    const school = managed(context, instituteId?.toString());
    const compiler = members.find(required(userId?.toString(), 'userId'));
    // An unknown user has no instituteId to compare and is refused here too.
    if (compiler?.instituteId !== school) refuse(400, 'This is nobody at the school');
    const classes = textsIn(studentClass);
    // every() holds for an empty list, hence the check of the length.
    if (classes.length === 0 || !classes.every((each) => schoolClasses.includes(each))) refuse(400, 'No such class');
    const own = configs.filter((each) => each.instituteId === school);
    // Switched-off magazines count as well. A request for SIX and SEVEN fails if another magazine
    // has SEVEN.
    if (
      own.some((each) => each.userId === compiler.userId || each.studentClass.some((name) => classes.includes(name)))
    ) {
      refuse(409, 'This class or this user has a magazine already');
    }
    // Nothing is awaited between the check above and this push, so two requests cannot both claim
    // a class.
    configs.push({
      id: randomUUID(),
      instituteId: school,
      userId: compiler.userId,
      studentClass: classes,
      magazineConfigStatus: 'ACTIVE',
    });
    return context.json(success());
  });
}

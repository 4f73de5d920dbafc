import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { classes } from './community/members';
import { profiles } from './data/accounts';
import { refuse, success } from './replies';
import { readFields, required } from './requests';
import type { Sessions } from './sessions';

/** Somebody whom a school has asked to be an administrator. */
type Invitation = {
  id: string;
  instituteId: string;
  firstName: string;
  lastName: string;
  email: string;
  mobile?: string;
  status: string;
};

const findIndividual = (email: string) => profiles.individual.find((each) => each.email === email);

/** Schools, their classes, and who administers and approves there. */
export function addInstitutes(app: Hono, { signedIn }: Sessions) {
  const invited: Invitation[] = [];

  app.get('/user/subscribed-institute-list', signedIn, (context) => {
    const mobile = required(context.req.query('mobile'), 'mobile');
    const students = profiles.individual.filter((each) => each.mobile === mobile).flatMap((each) => each.studentList);
    return context.json(
      success(
        students.map(({ id, name, instituteName, instituteAttachment, customUrl }) => ({
          id,
          name,
          instituteName,
          imageUrl: instituteAttachment.attachmentUrl,
          customUrl,
        })),
      ),
    );
  });

  app.get('/institute/admin/list/', signedIn, (context) => {
    const instituteId = required(context.req.query('instituteId'), 'instituteId');
    const admins = profiles.individual.flatMap(({ name, instituteAdminList }) =>
      instituteAdminList
        .filter((each) => each.instituteId === instituteId)
        .map(({ id, instituteAttachment }) => {
          const [firstName, lastName] = name.split(' ');
          return { id, firstName, lastName, status: 'Active', instituteAttachment };
        }),
    );
    return context.json(success([...admins, ...invited.filter((each) => each.instituteId === instituteId)]));
  });

  /** Tells of anybody who has an account of their own. */
  app.get('/user/user-detail-by-email', signedIn, (context) => {
    const person = findIndividual(required(context.req.query('email'), 'email'));
    if (!person) refuse(404, 'Nobody has this e-mail address');
    const { firstName, lastName, mobile, countryCode } = person;
    return context.json(success({ firstName, lastName, mobile, countryCode }));
  });

  app.post('/institute/admin/add', signedIn, async (context) => {
    const { instituteId, instituteEmail, firstName, lastName, email, mobile } = await readFields(context);
    const admin = {
      instituteId: required(instituteId, 'instituteId'),
      firstName: required(firstName, 'firstName'),
      lastName: required(lastName, 'lastName'),
      email: required(email, 'email'),
    };
    required(instituteEmail, 'instituteEmail');
    const isAdmin = findIndividual(admin.email)?.instituteAdminList.some((each) => each.instituteId === instituteId);
    const isInvited = invited.some((each) => each.instituteId === instituteId && each.email === email);
    if (isAdmin || isInvited) refuse(409, 'This person is an admin user already');
    invited.push({ ...admin, id: randomUUID(), mobile, status: 'Request Sent' });
    return context.json(success());
  });

  app.get('/studentClass/get-enable-list', signedIn, (context) =>
    context.json(
      success(classes.map((name, index) => ({ id: `class-${index + 1}`, name, description: `Class ${index + 1}` }))),
    ),
  );
}

import type { Hono } from 'hono';
import { profiles } from './data/accounts';
import { success } from './replies';
import { required } from './requests';
import type { Sessions } from './sessions';

/** Schools, their administrators, and who may post in their name. */
export function addInstitutes(app: Hono, { signedIn }: Sessions) {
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
    return context.json(success(admins));
  });

  /** In which roles somebody with this address may post. */
  app.get('/post/get/permission', signedIn, (context) => {
    const { mobile, email } = context.req.query();
    const person = profiles.individual.find((each) => each.mobile === mobile || each.email === email);
    const { studentList = [], instituteAdminList = [], facultyList = [] } = person ?? {};
    return context.json(
      success({
        candidate: studentList.length > 0,
        admin: instituteAdminList.length > 0,
        faculty: facultyList.length > 0,
      }),
    );
  });

  /** The teachers are the approval committee. */
  app.get('/approval/committee/get', signedIn, (context) => {
    const isMember = profiles.faculty.some(({ userId }) => userId === context.req.query('userId'));
    return context.json(success({ status: isMember ? 'ENABLE' : 'DISABLE' }));
  });
}

/*
 * Answers two questions about people from their profiles: which schools the students under a
 * mobile number belong to, and who has a given e-mail address. Both routes need a signed-in user
 * and change nothing.
 */
import type { Hono } from 'hono';
import { profiles } from '../data/accounts';
import type { People } from '../people';
import { refuse, success } from '../replies';
import { required } from '../requests';
import type { Sessions } from '../sessions';

/** Who somebody is, and at which schools the children are. */
export function addLookups(app: Hono, people: People, { signedIn }: Sessions) {
  app.get('/user/subscribed-institute-list', signedIn, (context) => {
    const mobile = required(context.req.query('mobile'), 'mobile');
    // Several accounts may share a number, so their students are joined into one list. An unknown
    // number gives an empty list, not an error.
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

  /** Tells of anybody who has an account, or teaches at a school. */
  app.get('/user/user-detail-by-email', signedIn, (context) => {
    const email = required(context.req.query('email'), 'email').trim().toLowerCase();
    // Accounts are searched before teachers, so a person with both is described by the account.
    // Profiles without an address are passed over.
    const person = [...people.profiles.individual, ...people.profiles.faculty].find(
      (each) => each.email?.toLowerCase() === email,
    );
    if (!person) refuse(404, 'Nobody has this e-mail address');
    // Just these four fields leave the server, not the whole profile.
    const { firstName, lastName, mobile, countryCode } = person;
    return context.json(success({ firstName, lastName, mobile, countryCode }));
  });
}

/*
 * Serves the profile pages: the lists to choose from, the codes that confirm a new address, and
 * the saving itself. A changed e-mail address or phone number takes two requests, as the code must
 * be sent and verified before an update with that contact is accepted. Updates go through
 * people.change, which writes to the account and the profiles with the same userId, so sign-in and
 * profile pages stay in step.
 */
import type { Context, Hono } from 'hono';
import type { Codes } from './codes';
import { boards, regions } from './data/regions';
import type { Files } from './files';
import type { People } from './people';
import { refuse, reply, success } from './replies';
import { checkPerson, type Fields, readFields, required } from './requests';
import type { Sessions } from './sessions';

/** What the pages on which people see and edit their own profile ask for. */
export function addProfilePages(app: Hono, people: People, codes: Codes, files: Files, { signedIn }: Sessions) {
  // Takes a level of the regions and answers with its keys: countries at the top, states within a
  // country. An unknown country has no level, which ends in a 404.
  const namesIn = (list?: object) => success(Object.keys(list ?? refuse(404, 'No such region')));
  app.get('/backend/region/countries', signedIn, (context) => context.json(namesIn(regions)));
  app.get('/backend/region/states/:country', signedIn, (context) =>
    context.json(namesIn(regions[context.req.param('country')])),
  );
  app.get('/backend/region/cities/:state', signedIn, (context) => {
    const state = context.req.param('state');
    // The request names only the state, so the countries are searched for the first that has it.
    const cities = Object.values(regions).find((states) => state in states)?.[state];
    return context.json(success(cities ?? refuse(404, 'No such region')));
  });
  app.get('/board/list', signedIn, (context) => context.json(success(boards)));

  app.get('/faculty/get', signedIn, (context) => {
    const id = required(context.req.query('id'), 'id');
    // Either id of a teacher will do.
    const found = people.profiles.faculty.find((each) => [each.id, each.userId].includes(id));
    return context.json(success(found ?? refuse(404, 'No such faculty member')));
  });

  // A new e-mail address or phone number gets a code first.
  const contactPaths = {
    '/otp/institute_phone_number_verify_otp_send': 'mobile',
    '/otp/individual_phone_number_verify_otp_send': 'mobile',
    '/otp/student_email_verify_otp_send': 'email',
  } as const;
  // The field is both the name under which the address is sent and the choice of the pattern it
  // must match.
  for (const [path, field] of Object.entries(contactPaths)) {
    app.post(path, signedIn, async (context) => {
      const sent = await readFields(context);
      const id = required(sent.id, 'id');
      const address = required(sent[field], field);
      // A phone number is 6 to 16 digits without plus sign or spaces. An e-mail address needs
      // something before the @ and a dot after it, with no spaces.
      const isValid = field === 'mobile' ? /^\d{6,16}$/ : /^\S+@\S+\.\S+$/;
      if (!isValid.test(address)) refuse(400, 'We cannot send a code there. Please check what you typed');
      const account = people.accounts.find(({ user }) => [user.id, user.userId].includes(id));
      if (!account) refuse(404, 'No such account');
      // Looks among accounts of the same type only, so a parent and a child can share an address.
      // Finding the account itself is no conflict.
      const holder = people.find(account.user.type, address);
      if (holder && holder !== account) refuse(409, 'Another account already uses this');
      // The code goes to the new address, not to the one on record, as it has to prove that the
      // new one can be reached.
      return reply(context, 201, codes.send(account, 'CONTACT', [address]));
    });
  }

  /** Only a contact that has been verified takes the place of the one before. */
  function checkContacts(known: { email?: string; mobile: string }, { email, mobile }: Fields) {
    for (const [former, wanted] of [
      [known.email, email],
      [known.mobile, mobile],
    ]) {
      // An empty contact or an unchanged one needs no code, so a form sent back as it was passes.
      if (wanted && wanted !== former && !codes.isConfirmed(wanted)) refuse(409, 'Please verify the new contact first');
    }
  }

  const saved = (context: Context) => reply(context, 202, undefined, 'Your profile has been updated');
  // Without an attachmentId the picture becomes null, so a form that keeps its picture has to send
  // the id again.
  const pictureOf = ({ attachmentId }: Fields) => (attachmentId ? files.find(attachmentId) : null);

  app.put('/individual/update', signedIn, async (context) => {
    const sent = await readFields(context);
    checkPerson(sent);
    const account = people.accounts.find(({ user }) => user.customUrl === sent.customUrl);
    if (!account) refuse(404, 'No such account');
    checkContacts(account.user, sent);
    const { firstName, lastName, email, mobile, countryCode, country, state, city } = sent;
    // The birthday is an object and is read from the body separately; Hono keeps a body it has
    // read, so parsing it again works. It is stored in seconds, UTC, with months counted from 0
    // there: 2 January 1970 gives 86400. Without one, the former birthday stays.
    const { birthDay } = await context.req.json<{ birthDay?: { day: number; month: number; year: number } }>();
    // An empty e-mail address is stored as undefined, which removes the former one. The names are
    // put together here, so name and username follow the first and last name.
    people.change(account.user.userId, {
      firstName,
      lastName,
      name: `${firstName} ${lastName}`,
      username: `${firstName} ${lastName}`,
      email: email || undefined,
      mobile,
      countryCode,
      addressDetail: {
        country: required(country, 'country'),
        state: required(state, 'state'),
        city: required(city, 'city'),
      },
      attachment: pictureOf(sent),
      ...(birthDay && { birthday: { date: Date.UTC(birthDay.year, birthDay.month - 1, birthDay.day) / 1000 } }),
    });
    return saved(context);
  });

  app.put('/institute/update', signedIn, async (context) => {
    const sent = await readFields(context);
    const account = people.accounts.find(({ user }) => user.type === 'INSTITUTE' && user.id === sent.id);
    if (!account) refuse(404, 'No such school');
    // Only the phone number is checked, because this update leaves the e-mail address alone.
    checkContacts(account.user, { mobile: required(sent.mobile, 'mobile') });
    const { academicSession, addressLine1, addressLine2, country, state, city, countryCode, mobile } = sent;
    // The fields are checked while this object is being built, before change is called, so a
    // refusal leaves the records as they were.
    people.change(account.user.userId, {
      academicSession: required(academicSession, 'academicSession'),
      board: boards.find(({ id }) => id === sent.boardId) ?? refuse(400, 'No such board'),
      mobile,
      countryCode,
      addressDetail: {
        addressLine1: required(addressLine1, 'addressLine1'),
        addressLine2: addressLine2 ?? '',
        country: required(country, 'country'),
        state: required(state, 'state'),
        city: required(city, 'city'),
      },
      attachment: pictureOf(sent),
    });
    return saved(context);
  });
}

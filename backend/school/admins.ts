/*
 * Keeps the administrators of the schools in memory and lets a school list, add and remove them.
 * The same facts live in two places: the `admins` list here, and the `instituteAdminList` in a
 * person's own profile. `updateAccount` carries a change from the first to the second, so it has
 * to run after the standing has changed. A new administrator waits as 'Request Sent' until
 * `acceptInvitations` is called.
 */
import { randomUUID } from 'node:crypto';
import type { Context, Hono } from 'hono';
import { accounts } from '../data/accounts';
import { adminData } from '../data/school/faculty';
import type { People, Profile } from '../people';
import { refuse, reply, success } from '../replies';
import { checkPerson, readFields, required } from '../requests';
import type { Sessions } from '../sessions';
import { atSchool, type Schools } from './schools';
import { checkFree, dismiss, type Standing, showStanding } from './standing';

type Admin = {
  /**
   * The same id marks the entry in the person's `instituteAdminList`, which is how the two are
   * matched.
   */
  id: string;
  instituteId: string;
  firstName: string;
  lastName: string;
  email: string;
  mobile?: string;
  countryCode?: string;
  standing: Standing;
};

/**
 * Falls back on the full name where a part is missing: 'Asha Devi Rao' gives 'Asha' and 'Devi
 * Rao'.
 */
const namesOf = ({ name, firstName, lastName }: Profile) => ({
  firstName: firstName ?? name.split(' ')[0] ?? '',
  lastName: lastName ?? name.split(' ').slice(1).join(' '),
});

/**
 * The number grows by 41 with each index, so that no two of these people share one: index 2 adds
 * 82.
 */
function fromData({ name, standing }: (typeof adminData)[number], index: number): Admin {
  const [firstName = '', lastName = ''] = name.split(' ');
  return {
    id: `admin-${firstName.toLowerCase()}`,
    instituteId: accounts.institute.user.id,
    firstName,
    lastName,
    email: `${firstName}.${lastName}@riverbend.example`.toLowerCase(),
    mobile: String(9822200100 + index * 41),
    countryCode: '91',
    standing,
  };
}

/** Who administers a school. Those who have an account of their own may act for it. */
export function addAdmins(app: Hono, people: People, schools: Schools, { signedIn, holder }: Sessions) {
  // Compares emails without regard to case. Somebody without an email does not match.
  const isAt = (email: string) => (each: { email?: string }) => each.email?.toLowerCase() === email.toLowerCase();
  const admins: Admin[] = [
    ...people.profiles.individual.flatMap((person) =>
      (person.instituteAdminList ?? []).map(({ id, instituteId }) => ({
        ...namesOf(person),
        id,
        instituteId,
        email: person.email ?? '',
        mobile: person.mobile,
        countryCode: person.countryCode,
        standing: 'Active' as const,
      })),
    ),
    ...adminData.map(fromData),
  ];

  /** Lets the person's own account act for the school, or stops it. */
  function updateAccount({ id, instituteId, email, standing }: Admin) {
    // Without an account there is no profile to change, and the administrator stands in `admins`
    // alone.
    const person = people.profiles.individual.find(isAt(email));
    if (!person) return;
    const others = (person.instituteAdminList ?? []).filter((entry) => entry.id !== id);
    const former = person.instituteAdminList?.find((entry) => entry.id === id);
    const isActive = standing === 'Active';
    // Somebody who has no entry and is not active needs none, so removing an invited person does
    // not create one.
    if (!former && !isActive) return;
    const school = schools.profile(instituteId);
    // A former entry is used again with its old `createTime`. A new one copies the school's
    // details as they are now.
    const entry = former ?? {
      ...atSchool(school),
      type: 'ADMIN',
      id,
      userId: school.userId,
      customUrl: school.customUrl,
      createTime: Date.now(),
    };
    const state = { status: isActive ? 'ENABLE' : 'DISABLE', leftTime: isActive ? 0 : Date.now() };
    // The entry is switched off and not deleted when somebody leaves, so it can be enabled again
    // later. Entries with other ids stay as they are.
    person.instituteAdminList = [...others, { ...entry, ...state }];
  }

  const list = (context: Context) => {
    const school = schools.profile(schools.managed(context, context.req.query('instituteId')));
    const own = admins.filter(({ instituteId }) => instituteId === school.id);
    // The inner `standing` is taken out of each record, and the fields from `showStanding` go in
    // its place.
    return context.json(
      success(
        own.map(({ standing, ...admin }) => ({
          ...admin,
          ...showStanding({ standing }),
          instituteAttachment: school.attachment,
        })),
      ),
    );
  };
  // Hono by default tells a path with a closing slash from one without, so both are registered.
  app.get('/institute/admin/list', signedIn, list);
  app.get('/institute/admin/list/', signedIn, list);

  app.post('/institute/admin/add', signedIn, async (context) => {
    const sent = await readFields(context);
    const instituteId = schools.managed(context, sent.instituteId);
    required(sent.instituteEmail, 'instituteEmail');
    const email = required(sent.email, 'email').trim();
    // An administrator is known by school and email together, so one person can serve several
    // schools.
    const known = admins.find((each) => each.instituteId === instituteId && isAt(email)(each));
    // An older form leaves out the calling code, and a repeated request the number, too.
    const mobile = sent.mobile ?? known?.mobile;
    const countryCode = sent.countryCode ?? known?.countryCode;
    // '0' stands in for what is missing, because `checkPerson` requires both values. It passes as
    // a number for codes other than 91; with 91 a missing number is still refused.
    checkPerson({ ...sent, email, mobile: mobile ?? '0', countryCode: countryCode ?? '0' });
    checkFree(known, 'an admin user');
    const details = {
      instituteId,
      firstName: required(sent.firstName, 'firstName'),
      lastName: required(sent.lastName, 'lastName'),
      email,
      mobile,
      countryCode,
      standing: 'Request Sent' as const,
    };
    // A known administrator is overwritten in place and keeps the id, since `details` has none.
    // The account gains no rights yet: `updateAccount` is not called here.
    if (known) Object.assign(known, details);
    else admins.push({ ...details, id: `admin-${randomUUID()}` });
    return reply(context, 201);
  });

  app.post('/institute/admin/remove', signedIn, async (context) => {
    const { instituteId, instituteEmail, adminId } = await readFields(context);
    const school = schools.managed(context, instituteId);
    required(instituteEmail, 'instituteEmail');
    // The school has to match as well as the id, so that managing one school does not allow
    // removing from another.
    const admin = admins.find((each) => each.instituteId === school && each.id === required(adminId, 'adminId'));
    if (!admin) refuse(404, 'No such administrator');
    const own = people.profiles.individual.find((each) => each.userId === holder(context));
    // Compared by email, because an `Admin` carries no user id.
    if (own && isAt(admin.email)(own)) refuse(409, 'You cannot remove yourself');
    // `updateAccount` reads the standing, so the dismissal has to come first.
    dismiss(admin);
    updateAccount(admin);
    return reply(context, 201);
  });

  return {
    // Makes all waiting administrators active and lets their accounts, where they exist, act for
    // the school.
    acceptInvitations() {
      for (const admin of admins.filter(({ standing }) => standing === 'Request Sent')) {
        admin.standing = 'Active';
        updateAccount(admin);
      }
    },
  };
}

import type { Context } from 'hono';
import { institutes } from '../data/accounts';
import type { People } from '../people';
import { refuse } from '../replies';
import { required } from '../requests';
import type { Sessions } from '../sessions';

export type Schools = ReturnType<typeof createSchools>;

/** Which school is meant, and who may run it. */
export function createSchools(people: People, { holder }: Sessions) {
  /** The app names a school by its own id or by that of its account. */
  function find(id: string | undefined, name = 'instituteId') {
    const asked = required(id, name);
    const known = people.profiles.institute.find((each) => [each.id, each.userId].includes(asked))?.id;
    return known ?? institutes.find((each) => each.id === asked)?.id ?? refuse(404, 'No such school');
  }

  /** The school, if the account that signed in is its own or an administrator's. */
  function managed(context: Context, id: string | undefined, name?: string) {
    const school = find(id, name);
    const account = holder(context);
    const isOwn = people.profiles.institute.some((each) => each.id === school && each.userId === account);
    const isAdmin = people.profiles.individual
      .filter((each) => each.userId === account)
      .flatMap((each) => each.instituteAdminList ?? [])
      .some((entry) => entry.instituteId === school && entry.status === 'ENABLE');
    return isOwn || isAdmin ? school : refuse(403, 'You do not run this school');
  }

  return {
    find,
    managed,
    /** The school itself, or the one at which a teacher works. */
    employer: (id: string | undefined, name: string) =>
      people.profiles.faculty.find((each) => [each.id, each.userId].includes(required(id, name)))?.instituteId ??
      find(id, name),
    profile: (school: string) =>
      people.profiles.institute.find(({ id }) => id === school) ?? refuse(404, 'This school has no account'),
  };
}

/** What the profiles of its people tell of a school. */
export const atSchool = ({ id, customUrl, name, attachment }: ReturnType<Schools['profile']>) => ({
  instituteId: id,
  instituteCustomUrl: customUrl,
  instituteName: name,
  instituteAttachment: attachment,
});

import type { Context } from 'hono';
import { createMembers } from '../community/members';
import type { People } from '../people';
import { refuse } from '../replies';
import type { Sessions } from '../sessions';

export type Access = ReturnType<typeof createAccess>;

/** Who reads a school's newsletters. */
export function createAccess(people: People, sessions: Sessions) {
  const members = createMembers(people, sessions);
  const isAtSchool = (context: Context, school: string) =>
    members.actorsOf(context).some(({ instituteId }) => instituteId === school);
  return {
    /** Who the query says reads, if that is somebody at this school. */
    reader(context: Context, school: string, id = context.req.query('userId')) {
      const member = members.actor(context, id);
      return member.instituteId === school ? member : refuse(403, 'You do not belong to this school');
    },
    checkAtSchool(context: Context, school: string) {
      if (!isAtSchool(context, school)) refuse(403, 'You do not belong to this school');
    },
    /** Those in whose name articles are saved: never teachers or students. */
    savers: (context: Context) =>
      members.actorsOf(context).flatMap(({ type, userId }) => (/INSTITUTE|INDIVIDUAL/.test(type) ? userId : [])),
    emailsOf: (school: string) =>
      members
        .everybody()
        .filter(({ instituteId, type }) => instituteId === school && type !== 'CANDIDATE')
        .flatMap(({ email }) => email ?? []),
  };
}

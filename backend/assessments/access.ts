import type { Context } from 'hono';
import { createMembers } from '../community/members';
import type { People } from '../people';
import { refuse } from '../replies';
import { required } from '../requests';
import type { Faculty } from '../school/faculty';
import type { Sessions } from '../sessions';
import type { Candidates } from './candidates';

export type Access = ReturnType<typeof createAccess>;

/** Who may write assessments, see results, and take part. */
export function createAccess(people: People, faculty: Faculty, candidates: Candidates, sessions: Sessions) {
  const members = createMembers(people, sessions);
  const isStaff = (context: Context, school: string) =>
    members
      .actorsOf(context)
      .some(({ type, instituteId }) => ['FACULTY', 'INSTITUTE'].includes(type) && instituteId === school);

  return {
    checkStaff(context: Context, school: string) {
      if (!isStaff(context, school)) refuse(403, 'This is for the teachers of the school');
    },
    /** The teacher, if the account that signed in is theirs or the school's. */
    author(context: Context, id: string | undefined) {
      const author = faculty.find(required(id, 'facultyId'));
      const mayWrite = members
        .actorsOf(context)
        .some(
          ({ userId, type, instituteId }) =>
            userId === author.userId || (type === 'INSTITUTE' && instituteId === author.instituteId),
        );
      return mayWrite ? author : refuse(403, 'This is not your assessment');
    },
    /** The student, if the account that signed in may act as them. */
    candidate(context: Context, id: string | undefined) {
      const { userId } = members.actor(context, id);
      return candidates.find(userId) ?? refuse(404, 'No such student');
    },
    /** Whether the account that signed in is the student's own, or a parent's. */
    isOwn: (context: Context, userId: string) => members.actorsOf(context).some((each) => each.userId === userId),
    /** Everybody for whom this account could take an assessment. */
    ownCandidates: (context: Context) =>
      members.actorsOf(context).flatMap(({ userId, type }) => (type === 'CANDIDATE' ? userId : [])),
  };
}

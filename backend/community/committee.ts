import type { Hono } from 'hono';
import { success } from '../replies';
import { required } from '../requests';
import type { Sessions } from '../sessions';
import type { Member, Members } from './members';

export type Committee = ReturnType<typeof createCommittee>;

/** Teachers look after what their school publishes, and so do the students whom it has asked. */
export function createCommittee() {
  const students = new Map<string, 'ENABLE' | 'DISABLE'>([['user-jonas', 'ENABLE']]);
  const stateOf = ({ type, userId }: Member) => (type === 'FACULTY' ? 'ENABLE' : students.get(userId));
  return {
    stateOf,
    manages: (member: Member, instituteId: string) =>
      member.instituteId === instituteId && (member.type === 'INSTITUTE' || stateOf(member) === 'ENABLE'),
    /** They stay members, without a say. */
    suspendStudents() {
      for (const userId of students.keys()) students.set(userId, 'DISABLE');
    },
  };
}

export function addCommittee(app: Hono, { stateOf }: Committee, members: Members, { signedIn }: Sessions) {
  app.get('/approval/committee/get', signedIn, (context) => {
    const member = members.find(required(context.req.query('userId'), 'userId'));
    const status = member && stateOf(member);
    return context.json(success(status ? { status } : {}));
  });
}

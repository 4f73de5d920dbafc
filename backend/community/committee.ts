/*
 * Keeps the approval committees of the schools in memory, with the history of who was on them and
 * for which classes. Entries start from sample data, and add(), setStatus() and setClasses()
 * change them while keeping the periods in step: the newest period comes first, and it is open
 * while the entry is enabled. The questions stateOf(), manages() and looksAfter() read the same
 * entries.
 */
import { randomUUID } from 'node:crypto';
import { committee as texts } from '../data/community/committee';
import type { Member } from './members';

export type Committee = ReturnType<typeof createCommittee>;

/** From when to when somebody was on the committee, and for which classes. */
type Period = { id: string; startTime: number; endTime?: number; studentClass: string[] };

export type CommitteeMember = {
  id: string;
  userId: string;
  instituteId: string;
  studentClass: string[];
  status: 'ENABLE' | 'DISABLE';
  deleted: boolean;
  /** The newest first. */
  periods: Period[];
};

const DAY = 24 * 60 * 60 * 1000;

const createMembers = (now: number): CommitteeMember[] =>
  texts.map(({ school, user, classes, before, state }, index) => {
    // Spreads the dates by position: the first entry began 400 days ago and changed 90 days ago,
    // the second 423 and 97 days ago.
    const [start, change] = [now - (index * 23 + 400) * DAY, now - (index * 7 + 90) * DAY];
    const latest = {
      id: `period-${index + 1}-2`,
      startTime: before ? change : start,
      endTime: state && now - (index + 12) * DAY,
      studentClass: classes,
    };
    const earlier = { id: `period-${index + 1}-1`, startTime: start, endTime: change, studentClass: before ?? [] };
    return {
      id: `committee-${index + 1}`,
      userId: `user-${user}`,
      instituteId: `school-${school}`,
      studentClass: classes,
      status: state ? 'DISABLE' : 'ENABLE',
      deleted: state === 'deleted',
      periods: before ? [latest, earlier] : [latest],
    };
  });

/** Those whom a school has asked to look after what it publishes: teachers, and some students. */
export function createCommittee(now: number) {
  const list = createMembers(now);
  // Looks at the member's present school, so somebody who has moved to another one no longer
  // counts through the old entry.
  const find = ({ userId, instituteId }: Pick<Member, 'userId' | 'instituteId'>) =>
    list.find((each) => each.userId === userId && each.instituteId === instituteId && !each.deleted);

  function endPeriod({ periods: [latest] }: CommitteeMember) {
    // A period that has ended keeps its end.
    if (latest && !latest.endTime) latest.endTime = Date.now();
  }
  function beginPeriod(entry: CommitteeMember) {
    // Has to come before unshift, or it would end the new period instead of the previous one. With
    // no periods yet it does nothing.
    endPeriod(entry);
    entry.periods.unshift({ id: randomUUID(), startTime: Date.now(), studentClass: entry.studentClass });
  }
  function setStatus(entry: CommitteeMember, status: CommitteeMember['status']) {
    // Setting the same status again must not cut the history into another period.
    if (entry.status === status) return;
    entry.status = status;
    if (status === 'ENABLE') beginPeriod(entry);
    else endPeriod(entry);
  }

  return {
    list,
    stateOf: (member: Member) => find(member)?.status,
    manages: (member: Member, instituteId: string) =>
      member.instituteId === instituteId && (member.type === 'INSTITUTE' || find(member)?.status === 'ENABLE'),
    /** A teacher's post has no class: everybody on the committee may look at it. */
    looksAfter(member: Member, studentClass: string | undefined) {
      // Looks at classes only; whether the member is enabled and at the right school is answered
      // by manages().
      return member.type === 'INSTITUTE' || !studentClass || find(member)?.studentClass.includes(studentClass) === true;
    },
    add(userId: string, instituteId: string, studentClass: string[]) {
      const entry: CommitteeMember = {
        id: randomUUID(),
        userId,
        instituteId,
        studentClass,
        status: 'ENABLE',
        deleted: false,
        periods: [],
      };
      beginPeriod(entry);
      list.push(entry);
    },
    setStatus,
    setClasses(entry: CommitteeMember, studentClass: string[]) {
      // Set first, because beginPeriod() takes the classes from the entry. The array is replaced
      // and not changed, so the previous period keeps its own classes.
      entry.studentClass = studentClass;
      beginPeriod(entry);
    },
    /** They stay members, without a say. */
    suspend(userIds: string[]) {
      for (const entry of list) if (userIds.includes(entry.userId)) setStatus(entry, 'DISABLE');
    },
  };
}

/*
 * Builds the students who can take assessments from two sources: profiles in people, looked up at
 * each call, and a fixed list put together once when the module loads. That list joins neighbours
 * of the school with made-up classmates for each class, and find falls back on it when no profile
 * matches.
 */
import { at } from '../community/lists';
import { neighbours } from '../community/members';
import { accounts } from '../data/accounts';
import { firstNames, lastNames } from '../data/assessments/pupils';
import { schoolClasses } from '../data/school/subjects';
import type { People } from '../people';

export type Candidate = {
  userId: string;
  username: string;
  instituteId?: string;
  studentClass?: string;
  section?: string;
  zentroviaId?: string;
  attachment?: { attachmentUrl: string } | null;
  hasLeft: boolean;
};

export type Candidates = ReturnType<typeof createCandidates>;

const PER_CLASS = 16;
const school = accounts.institute.user.id;

/**
 * These come first in the joined list, and section and zentroviaId follow from the position there:
 * index 2 gets section B and ZEN2003. One more neighbour therefore shifts both for those behind.
 */
const known = neighbours
  .filter(({ type, instituteId }) => type === 'CANDIDATE' && instituteId === school)
  .map(({ userId, name, studentClass, profileImage }) => ({
    userId,
    username: name,
    studentClass,
    attachment: profileImage ? { attachmentUrl: profileImage } : null,
  }));

const classmates = schoolClasses.flatMap((studentClass, classIndex) =>
  Array.from({ length: PER_CLASS }, (_, index) => {
    // Counts on across the classes, so that each does not start with the same names again: the
    // fourth pupil of the third class has place 2 * 16 + 3 = 35. The user id is made from the
    // name, so two equal names would share one.
    const place = classIndex * PER_CLASS + index;
    const username = `${at(firstNames, place)} ${at(lastNames, place)}`;
    return {
      userId: `user-${username.toLowerCase().replace(' ', '-')}`,
      username,
      studentClass,
      attachment: null,
    };
  }),
);

/** The students without an account here. Two of three are in section A. */
const others: Candidate[] = [...known, ...classmates].map((each, index) => ({
  ...each,
  instituteId: school,
  section: index % 3 === 2 ? 'B' : 'A',
  zentroviaId: `ZEN${2001 + index}`,
  hasLeft: false,
}));

/** Who can take assessments. */
export function createCandidates(people: People) {
  return {
    others,
    // Accepts either id of a profile but returns its userId, so that attempts are stored under one
    // id only. A leftTime marks the student as gone.
    find(userId: string): Candidate | undefined {
      const profile = people.profiles.user.find((each) => [each.userId, each.id].includes(userId));
      if (!profile) return others.find((each) => each.userId === userId);
      const { name, instituteId, studentClassData, section, zentroviaId, attachment, leftTime } = profile;
      return {
        userId: profile.userId,
        username: name,
        instituteId,
        studentClass: studentClassData?.id,
        section,
        zentroviaId,
        attachment,
        hasLeft: Boolean(leftTime),
      };
    },
  };
}

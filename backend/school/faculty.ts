/*
 * Holds the teachers of all schools in one list and carries them through invitation, joining,
 * changes of classes and removal. Joined teachers also have a profile in people, which repeats
 * their details, so update, remove and acceptInvitations end by calling updateProfile. An
 * invitation alone creates no profile and begins no period of teaching; both happen on acceptance.
 * The members passed in at the start go through the same updateProfile.
 */
import { randomUUID } from 'node:crypto';
import type { FacultyData } from '../data/school/faculty';
import type { People } from '../people';
import { refuse } from '../replies';
import type { Teaching } from './fields';
import { beginPeriod, closePeriod, type Period } from './history';
import { atSchool, type Schools } from './schools';
import { checkFree, dismiss, type Standing } from './standing';

export type Permissions = {
  questionBankPermissions: string[];
  visibilityPermissions: string[];
  assessementCreateFromNewsletter: boolean;
};

/** What a school says of a teacher. */
export type FacultyDetails = Permissions & {
  instituteId: string;
  email: string;
  firstName: string;
  lastName: string;
  mobile: string;
  countryCode: string;
  classSectionSubjectList: Teaching[];
};

export type FacultyMember = FacultyDetails & {
  id: string;
  userId: string;
  standing: Standing;
  history: Period[];
};

export type Faculty = ReturnType<typeof createFaculty>;

/**
 * Gives a subject once even if it is taught in several classes, in the order of first appearance:
 * Science in SIX and again in SEVEN is listed once.
 */
export const subjectsOf = ({ classSectionSubjectList }: FacultyDetails) => {
  const taught = classSectionSubjectList.flatMap(({ subjects }) => subjects);
  return taught.filter(({ id }, index) => taught.findIndex((each) => each.id === id) === index);
};

export const nameOf = ({ firstName, lastName }: { firstName: string; lastName: string }) => `${firstName} ${lastName}`;

/**
 * Without an argument this gives the lowest rights: NONE, PRIVATE and false. The first two are
 * lists of one value.
 */
export const permissionsOf = (may: FacultyData['may'] = []): Permissions => ({
  questionBankPermissions: [may.includes('CREATE') ? 'CREATE' : 'NONE'],
  visibilityPermissions: [may.includes('GLOBAL') ? 'GLOBAL' : 'PRIVATE'],
  assessementCreateFromNewsletter: may.includes('NEWS'),
});

/** The teachers of all schools. Those who have joined have a profile, which tells the same. */
export function createFaculty(people: People, schools: Schools, members: FacultyMember[]) {
  /** The ids of those who have set assessments, so that the school cannot remove them. */
  const authors = new Set<string>();

  /** Brings the profile up to date; who has just joined gets one, linked to the person's own account. */
  function updateProfile(member: FacultyMember) {
    // Standing and history stay out of the details, so the profile does not carry them; the
    // standing reaches it as the status fields below.
    const { id, userId, standing, history: _, ...details } = member;
    // An open invitation counts as having left. A new invitee therefore gets no profile yet, and a
    // former teacher who is invited again is not active before accepting.
    const hasLeft = standing !== 'Active';
    const known = people.profiles.faculty.some((each) => each.userId === userId);
    const facts = {
      ...details,
      name: nameOf(member),
      username: nameOf(member),
      subjects: subjectsOf(member),
      // All schools here belong to this board.
      instituteBoardId: 'board-national',
      createQuestionBankPermission: member.questionBankPermissions.includes('CREATE'),
      status: hasLeft ? 'INACTIVE' : 'ACTIVE',
      facultyStatus: hasLeft ? 'INACTIVE' : 'ACTIVE',
      leftTime: hasLeft ? Date.now() : 0,
    };
    if (known) return people.change(userId, facts);
    if (hasLeft) return;
    const school = schools.profile(member.instituteId);
    // The facts come after the school's values and win where both have a key. The address is
    // formed here and not in the facts, so later updates leave it alone: Noor Haddad at
    // riverbend-school gets noor-haddad-riverbend-school.
    const profile = {
      ...atSchool(school),
      ...facts,
      type: 'FACULTY',
      userType: 'FACULTY',
      id,
      userId,
      candidateId: `candidate-${id}`,
      customUrl: `${nameOf(member).toLowerCase().replaceAll(' ', '-')}-${school.customUrl}`,
      addressDetail: school.addressDetail,
      createTime: Date.now(),
    };
    people.profiles.faculty.push(profile);
    // The e-mail address, without regard to case, links teacher and account. If no account has it,
    // the profile exists without a link.
    const person = people.profiles.individual.find(({ email }) => email?.toLowerCase() === member.email.toLowerCase());
    if (person) person.facultyList = [...(person.facultyList ?? []), profile];
  }
  members.forEach(updateProfile);

  const find = (id: string) =>
    members.find((each) => [each.id, each.userId].includes(id)) ?? refuse(404, 'No such faculty member');

  return {
    authors,
    find,
    at: (school: string) => members.filter(({ instituteId }) => instituteId === school),
    /** Asks somebody to teach at the school, also who did so before. */
    invite(details: Omit<FacultyDetails, keyof Permissions> & Partial<Permissions>) {
      // Somebody is known by school and address together, so the same person can be a separate
      // member at another school.
      const known = members.find(
        (each) => each.instituteId === details.instituteId && each.email.toLowerCase() === details.email.toLowerCase(),
      );
      checkFree(known, 'a faculty member');
      // The old object is reused, which keeps id, userId and history, and also the permissions if
      // the details bring none.
      if (known) return Object.assign(known, details, { standing: 'Request Sent' });
      const id = randomUUID();
      // Sent permissions come after the defaults and replace them. The newest member goes to the
      // front of the list.
      members.unshift({
        ...permissionsOf(),
        ...details,
        id: `faculty-${id}`,
        userId: `user-${id}`,
        standing: 'Request Sent',
        history: [],
      });
    },
    update(member: FacultyMember, changes: Permissions & Pick<FacultyDetails, 'classSectionSubjectList'>) {
      if (['Deleted', 'Cancelled'].includes(member.standing)) refuse(409, 'This person has been removed');
      const teaching = changes.classSectionSubjectList;
      // The comparison has to come before the assignment below, which overwrites the old classes.
      // It compares text, so the same classes in another order count as a change.
      const isNew = JSON.stringify(teaching) !== JSON.stringify(member.classSectionSubjectList);
      Object.assign(member, changes);
      // Somebody who has not accepted yet gets no period here; acceptInvitations begins it with
      // the classes of that time.
      if (isNew && member.standing === 'Active') beginPeriod(member.history, teaching);
      updateProfile(member);
    },
    remove(member: FacultyMember) {
      if (authors.has(member.id)) refuse(409, 'This faculty member has set assessments');
      // The standing has to change before updateProfile, which reads it. closePeriod does nothing
      // for an empty history and keeps an end date that is already set.
      dismiss(member);
      closePeriod(member.history);
      updateProfile(member);
    },
    acceptInvitations() {
      for (const member of members.filter(({ standing }) => standing === 'Request Sent')) {
        member.standing = 'Active';
        beginPeriod(member.history, member.classSectionSubjectList);
        updateProfile(member);
      }
    },
  };
}

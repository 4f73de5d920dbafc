import type { Context } from 'hono';
import { institutes } from '../data/accounts';
import { individualNames, studentNames, teacherNames } from '../data/community/members';
import type { People, Profile } from '../people';
import { refuse } from '../replies';
import { required } from '../requests';
import type { Sessions } from '../sessions';
import { isGiven } from './lists';

export type Member = {
  userId: string;
  name: string;
  type: string;
  /** None in the open community, for people without a school. */
  instituteId?: string;
  /** A student's. */
  studentClass?: string;
  profileImage?: string;
  email?: string;
};

export type Members = ReturnType<typeof createMembers>;

/** Stands for the school of people without one. */
export const OPEN_COMMUNITY = '663a15c401b63324af284d36';

export const classes = [
  'ONE',
  'TWO',
  'THREE',
  'FOUR',
  'FIVE',
  'SIX',
  'SEVEN',
  'EIGHT',
  'NINE',
  'TEN',
  'ELEVEN',
  'TWELVE',
];

const userIdOf = (name: string) => `user-${name.toLowerCase().replaceAll(' ', '-')}`;
const schoolAt = (index: number) => institutes[index % institutes.length]?.id;

/** For a girl and a boy in turn. */
const portraits = [
  ...['girl-plaits-1', 'boy-curls-1', 'girl-glasses-2', 'boy-jumper-2', 'girl-plaits-3', 'boy-curls-3'],
  ...['girl-glasses-1', 'boy-jumper-1', 'girl-plaits-2', 'boy-curls-2', 'girl-glasses-3', 'boy-jumper-3'],
];

const emailOf = (name: string, instituteId = 'post') =>
  `${name.toLowerCase().replaceAll(' ', '.')}@${instituteId.replace('school-', '')}.example`;

/** The schools and their people, besides those who have an account of their own. */
const people: Member[] = [
  ...institutes.slice(1).map(({ id, name }) => ({
    userId: id.replace('school', 'user'),
    name,
    type: 'INSTITUTE',
    instituteId: id,
    profileImage: `/images/community/schools/${id.replace('school-', '')}.webp`,
  })),
  ...teacherNames.map((name, index) => ({
    userId: userIdOf(name),
    name,
    type: 'FACULTY',
    instituteId: schoolAt(index),
  })),
  ...studentNames.flat().map((name, index) => ({
    userId: userIdOf(name),
    name,
    type: 'CANDIDATE',
    instituteId: schoolAt(Math.floor(index / 2)),
    studentClass: classes[(index * 5 + 4) % classes.length],
    // Some have not chosen a picture.
    profileImage: index % 5 === 3 ? undefined : `/images/community/people/${portraits[index % portraits.length]}.webp`,
  })),
  ...individualNames.map((name) => ({ userId: userIdOf(name), name, type: 'INDIVIDUAL' })),
];
export const neighbours = people.map((each) => ({ ...each, email: emailOf(each.name, each.instituteId) }));

/** Who has left a school does not belong to it any more. */
const toMember = ({ type, id, userId, name, email, studentClassData, attachment, ...at }: Profile): Member => ({
  userId,
  name,
  type,
  instituteId: type === 'INSTITUTE' ? id : at.leftTime ? undefined : at.instituteId,
  studentClass: studentClassData?.id,
  profileImage: attachment?.attachmentUrl,
  email,
});

/** Who is who in the community, and who may act as whom. */
export function createMembers(people: People, { holder }: Sessions) {
  const everyProfile = () => Object.values(people.profiles).flat();

  /** By any of the ids that the app calls somebody by; an administrator is known as the school. */
  function find(id: string | undefined): Member | undefined {
    const profile = everyProfile().find((each) => each.userId === id || each.id === id);
    if (profile) return toMember(profile);
    const admin = people.profiles.individual.flatMap((each) => each.instituteAdminList ?? []);
    const school = admin.find((entry) => entry.id === id)?.userId;
    return school
      ? find(school)
      : neighbours.find(
          ({ userId, instituteId, type }) => userId === id || (type === 'INSTITUTE' && instituteId === id),
        );
  }

  /** Everybody as whom this contact may post: at school first, then under the own name, then as the children. */
  function identitiesOf({ mobile, email }: { mobile?: string; email?: string }) {
    const isMeant = (each: { mobile?: string; email?: string }) =>
      (mobile && each.mobile === mobile) || (email && each.email?.toLowerCase() === email.toLowerCase());
    const unconfirmed = people.accounts
      .filter(({ user }) => user.emailVerified === false)
      .map(({ user }) => user.userId);
    const found = everyProfile().filter((each) => isMeant(each) && !unconfirmed.includes(each.userId));
    const linked = (list: 'facultyList' | 'instituteAdminList' | 'studentList') =>
      found
        .flatMap((each) => each[list] ?? [])
        .filter(({ leftTime }) => !leftTime)
        .map(({ userId }) => userId);
    const ids = [
      ...linked('facultyList'),
      ...linked('instituteAdminList'),
      ...found.map(({ userId }) => userId),
      ...linked('studentList'),
    ];
    return [...new Set(ids)].flatMap((id) => find(id) ?? []);
  }

  /** Everybody as whom the account that signed in may act. */
  function actorsOf(context: Context) {
    const account = people.accounts.find(({ user }) => user.userId === holder(context));
    return account ? identitiesOf(account.user) : [];
  }

  /** Who acts, if the account that signed in may act as them. */
  function actor(context: Context, id: string | undefined, name = 'userId') {
    const member = find(required(id, name)) ?? refuse(404, 'No such account');
    if (!holder(context)) refuse(401, 'Please sign in');
    // Somebody who has not confirmed the account yet can look around, too.
    const allowed = [holder(context), ...actorsOf(context).map(({ userId }) => userId)];
    return allowed.includes(member.userId) ? member : refuse(403, 'You cannot act as this account');
  }

  /** What somebody does as a teacher or for a school is open to them in the own name, too; what a child may do is not. */
  const selvesOf = (context: Context, member: Member) =>
    member.type === 'INDIVIDUAL' ? [member, ...actorsOf(context).filter(({ type }) => type !== 'CANDIDATE')] : [member];

  /** The school that an id means: its own, or that of one of its people. */
  function schoolOf(id: string | undefined) {
    if (!isGiven(id)) return undefined;
    if (id === OPEN_COMMUNITY) return OPEN_COMMUNITY;
    const member = find(id) ?? refuse(404, 'No such school');
    return member.instituteId ?? OPEN_COMMUNITY;
  }

  return {
    find,
    identitiesOf,
    actorsOf,
    actor,
    selvesOf,
    schoolOf,
    everybody: () => {
      const known = everyProfile().map(toMember);
      return [...known, ...neighbours.filter(({ userId }) => !known.some((each) => each.userId === userId))];
    },
    /** Who reads, by the query's field of this name; none of a visitor. */
    reader(context: Context, name: string) {
      const id = context.req.query(name);
      return isGiven(id) ? actor(context, id, name) : undefined;
    },
    /** The school whose own space is asked for, which is for its people; none for the whole community. */
    spaceOf(context: Context) {
      const school = schoolOf(context.req.query('instituteId'));
      if (!school) return undefined;
      if (!holder(context)) refuse(401, 'Please sign in');
      const isAtHome = actorsOf(context).some(({ instituteId = OPEN_COMMUNITY }) => instituteId === school);
      return isAtHome ? school : refuse(403, 'You do not belong to this school');
    },
  };
}

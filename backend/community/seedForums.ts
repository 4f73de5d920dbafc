/*
 * Builds the starting forums and memberships from authored entries that name people in short form,
 * to which "user-" is added to get the user id. A forum takes its school from its author, while
 * createMemberships joins the listed leaders of each category with a share of the students.
 */
import { categories } from '../data/community/categories';
import { forums as forumTexts } from '../data/community/forums';
import { memberships as leaders } from '../data/community/memberships';
import type { Forum } from './forums';
import { slugOf } from './lists';
import { OPEN_COMMUNITY } from './members';
import type { Membership } from './records';
import { everybody } from './seedPeople';

const DAY = 24 * 60 * 60 * 1000;

/**
 * Somebody unknown or without a school counts as in the open community.
 */
const schoolOf = (userId: string) => everybody.find((each) => each.userId === userId)?.instituteId ?? OPEN_COMMUNITY;

/**
 * Later entries are older: index 0 is 2 days old and index 3 is 17.
 */
export const createForums = (now: number): Forum[] =>
  forumTexts.map(({ title, body, by, topic, community, article, ...text }, index) => ({
    id: `forum-${index + 1}`,
    slug: slugOf(title, index),
    title,
    description: body.trim(),
    userId: `user-${by}`,
    instituteId: schoolOf(`user-${by}`),
    communityCategory: community,
    category: topic,
    participationType: text.participationType ?? 'EVERYONE',
    visibility: text.schoolOnly ? 'SCHOOL' : 'GLOBAL',
    status: text.closed ? 'CLOSED' : 'PUBLISHED',
    redirectionUrl: article && `/web-app/details/${article}`,
    createTime: now - (index * 5 + 2) * DAY,
  }));

/** Besides those who look after it, every sixth student is in a community. */
export const createMemberships = (): Membership[] =>
  categories.flatMap(({ key }, place) => {
    const { admins, mentors } = leaders[key];
    const students = everybody.filter(({ type }) => type === 'CANDIDATE');
    // With place 1, students 1, 7 and 13 join. A seventh category would share its students with
    // the first, as both leave remainder 0.
    const joined = students.filter((_, index) => index % 6 === place % 6).map(({ userId }) => userId);
    const inRole = (memberType: Membership['memberType'], ids: string[]) =>
      ids.map((userId) => ({ communityCategory: key, userId, memberType }));
    return [
      ...inRole(
        'ADMIN',
        admins.map((name) => `user-${name}`),
      ),
      ...inRole(
        'MENTOR',
        mentors.map((name) => `user-${name}`),
      ),
      ...inRole('USER', joined),
    ];
  });

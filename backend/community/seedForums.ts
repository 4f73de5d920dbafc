import { institutes } from '../data/accounts';
import { categories } from '../data/community/categories';
import { forums as forumTexts } from '../data/community/forums';
import { memberships as leaders } from '../data/community/memberships';
import { projects as projectTexts } from '../data/community/projects';
import type { Membership } from './categoryMembers';
import type { Forum } from './forums';
import { slugOf } from './lists';
import { OPEN_COMMUNITY } from './members';
import type { Project } from './projects';
import { everybody } from './seedPeople';

const DAY = 24 * 60 * 60 * 1000;

const schoolOf = (userId: string) => everybody.find((each) => each.userId === userId)?.instituteId ?? OPEN_COMMUNITY;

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

export const createProjects = (now: number): Project[] =>
  projectTexts.map(({ title, brief, picture, at: place, ...text }, index) => {
    const instituteId = 'school' in place ? place.school : OPEN_COMMUNITY;
    const people = everybody.filter(
      (each) => each.type === 'CANDIDATE' && (each.instituteId === instituteId || instituteId === OPEN_COMMUNITY),
    );
    return {
      id: `project-${index + 1}`,
      projectId: `project-${index + 1}`,
      slug: slugOf(title, index),
      title,
      shortBrief: brief,
      description: `<p>${brief}</p>`,
      attachment: { attachmentUrl: `/images/${picture}.webp` },
      communityCategory: text.community,
      category: text.topic,
      instituteId,
      instituteName: institutes.find(({ id }) => id === instituteId)?.name,
      country: ['country' in place ? place.country : 'India'],
      studentclass: text.studentClass,
      session: '2026-2027',
      projectStatus: text.completed ? 'COMPLETED' : 'PUBLISHED',
      participantUserIds: people.slice(0, 2 + ((index * 3) % 7)).map(({ userId }) => userId),
      createTime: now - (index * 8 + 3) * DAY,
    };
  });

/** Besides those who look after it, every sixth student is in a community. */
export const createMemberships = (): Membership[] =>
  categories.flatMap(({ key }, place) => {
    const { admins, mentors } = leaders[key];
    const students = everybody.filter(({ type }) => type === 'CANDIDATE');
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

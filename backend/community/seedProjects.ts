/*
 * Builds the starting projects and the posts their participants have contributed.
 * createContributions looks up the authored texts by each project's index, so it needs the
 * projects in the order createProjects returned them. Contributors come from the team settled
 * there, and contentsOf adds pictures, films or documents to their posts.
 */
import { institutes } from '../data/accounts';
import { projects as texts } from '../data/community/projects';
import { at, slugOf } from './lists';
import { OPEN_COMMUNITY } from './members';
import type { Project } from './projects';
import type { Post } from './records';
import { contentsOf } from './seedContents';
import { everybody } from './seedPeople';

const DAY = 24 * 60 * 60 * 1000;

/**
 * A state sets both fields together; completed and approved differ in publishedStatus alone.
 */
const states = {
  draft: { projectStatus: 'DRAFT', publishedStatus: 'NOT_PUBLISHED' },
  running: { projectStatus: 'PUBLISHED', publishedStatus: 'PUBLISHED' },
  completed: { projectStatus: 'COMPLETED', publishedStatus: 'PENDING_APPROVAL' },
  approved: { projectStatus: 'COMPLETED', publishedStatus: 'APPROVED' },
} as const;

/**
 * A named team is taken as it is, even an empty one. Otherwise the first 2 + (index * 3) % 7
 * students of the school join, or students from anywhere in the open community: index 2 allows 8
 * and index 3 allows 4.
 */
const teamOf = (team: string[] | undefined, instituteId: string, index: number) =>
  team?.map((name) => `user-${name}`) ??
  everybody
    .filter((each) => each.type === 'CANDIDATE' && (each.instituteId === instituteId || instituteId === OPEN_COMMUNITY))
    .slice(0, 2 + ((index * 3) % 7))
    .map(({ userId }) => userId);

export const createProjects = (now: number): Project[] =>
  texts.map(({ title, brief, body, picture, at: place, state = 'running', ...text }, index) => {
    // A place that names a school fixes instituteId; one without belongs to the open community.
    const instituteId = 'school' in place ? place.school : OPEN_COMMUNITY;
    return {
      id: `project-${index + 1}`,
      projectId: `project-${index + 1}`,
      slug: slugOf(title, index),
      title,
      shortBrief: brief,
      description: body ?? `<p>${brief}</p>`,
      attachment: { attachmentUrl: `/images/${picture}.webp` },
      communityCategory: text.community,
      category: text.topic,
      instituteId,
      instituteName: institutes.find(({ id }) => id === instituteId)?.name,
      country: ['country' in place ? place.country : 'India'],
      studentclass: text.studentClass,
      session: text.session ?? '2026-2027',
      participantUserIds: teamOf(text.team, instituteId, index),
      creatorId: `user-${text.creator}`,
      editorId: `user-${text.creator}`,
      approverId: text.approver && `user-${text.approver}`,
      documents: text.documents ?? [],
      createTime: now - (index * 8 + 3) * DAY,
      ...states[state],
    };
  });

/** What the participants have added in the time since it began, the first of them first. */
export const createContributions = (projects: Project[], now: number): Post[] =>
  projects.flatMap((project, index) =>
    (texts[index]?.contributions ?? []).map((written, place, { length }) => {
      const id = `contribution-${index + 1}-${place + 1}`;
      const userId = at(project.participantUserIds, place);
      // The post belongs to its author's school, which need not be the project's. Contributions
      // are spread evenly: three of them fall at 1/4, 2/4 and 3/4 of the time since the project
      // began.
      return {
        id,
        slug: `${slugOf(written.text, place)}-${project.projectId}`,
        userId,
        instituteId: everybody.find((each) => each.userId === userId)?.instituteId ?? OPEN_COMMUNITY,
        communityCategory: project.communityCategory,
        category: project.category,
        entityId: project.projectId,
        postType: 'POST',
        attachmentIds: [],
        description: written.text,
        createTime: Math.round(project.createTime + ((now - project.createTime) * (place + 1)) / (length + 1)),
        postVisibility: 'ANYONE',
        commentAllowed: true,
        ...contentsOf(id, written),
      };
    }),
  );

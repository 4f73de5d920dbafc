import type { Hono } from 'hono';
import type { CategoryKey, TopicKey } from '../data/community/categories';
import { success } from '../replies';
import type { Community } from './community';
import { customMatch, placeMatch } from './filters';
import { pageOf } from './lists';

export type Project = {
  id: string;
  projectId: string;
  slug: string;
  title: string;
  shortBrief: string;
  /** HTML. */
  description: string;
  attachment: { attachmentUrl: string };
  communityCategory: CategoryKey;
  category: TopicKey;
  instituteId: string;
  instituteName?: string;
  /** In place of a school, in the open community. */
  country: string[];
  studentclass: string;
  /** The academic year. */
  session: string;
  projectStatus: 'PUBLISHED' | 'COMPLETED';
  participantUserIds: string[];
  createTime: number;
};

export function addProjects(app: Hono, { projects, members }: Community) {
  /** Open to visitors. */
  app.get('/project/unauth/list', (context) => {
    const isChosen = customMatch(context, {
      studentClass: ({ studentclass }: Project) => [studentclass],
      institute: ({ instituteId }: Project) => [instituteId],
      country: ({ country }: Project) => country,
    });
    const list = projects.filter(placeMatch(context)).filter(isChosen);
    return context.json(
      success(
        pageOf(context, list, (project) => ({
          ...project,
          userList: project.participantUserIds.map((id) => ({ profileImage: members.find(id)?.profileImage })),
        })),
      ),
    );
  });
}

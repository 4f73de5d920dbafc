/*
 * Decides who may see, edit, complete and contribute to a project, and prepares the record that a
 * reader gets. The rights are asked for a list of selves, the members as whom one account may act,
 * and one fitting self is enough. They build on each other: completing requires editing, and
 * editing requires managing. The book works on the array it is given and hands out the records
 * themselves, so a change to one is seen wherever it is read.
 */
import type { Context } from 'hono';
import type { CategoryKey, TopicKey } from '../data/community/categories';
import type { People } from '../people';
import { refuse } from '../replies';
import { type Member, type Members, OPEN_COMMUNITY } from './members';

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
  /**
   * The rights below depend on this status. Of publishedStatus they take no notice: it follows the
   * approval and feeds evaluated.
   */
  projectStatus: 'DRAFT' | 'PUBLISHED' | 'COMPLETED';
  publishedStatus: 'NOT_PUBLISHED' | 'PUBLISHED' | 'PENDING_APPROVAL' | 'APPROVED';
  participantUserIds: string[];
  creatorId: string;
  editorId: string;
  /** The teacher whom the finished project was sent to. */
  approverId?: string;
  documents: { type: string; link: string }[];
  createTime: number;
};

export function createProjectBook(
  projects: Project[],
  people: People,
  members: Members,
  contributionsTo: (projectId: string) => unknown[],
) {
  // The creator and the school's own account. Another teacher of the school may contribute, but
  // does not manage.
  const manages = ({ userId, type, instituteId }: Member, project: Project) =>
    userId === project.creatorId || (type === 'INSTITUTE' && instituteId === project.instituteId);
  // Completion closes a project for everybody, its creator included.
  const canEdit = (selves: Member[], project: Project) =>
    project.projectStatus !== 'COMPLETED' && selves.some((self) => manages(self, project));
  // A draft can be edited but not completed, and a completed project cannot be completed again.
  const canComplete = (selves: Member[], project: Project) =>
    project.projectStatus === 'PUBLISHED' && canEdit(selves, project);

  /** As whom somebody adds to a running project: its participants do, and the teachers of its school. */
  const contributorOf = (selves: Member[], project: Project) =>
    project.projectStatus === 'PUBLISHED'
      ? selves.find(
          (self) =>
            manages(self, project) ||
            project.participantUserIds.includes(self.userId) ||
            (self.type === 'FACULTY' && self.instituteId === project.instituteId),
        )
      : undefined;

  // In published, filter makes a new array before sort runs, so the shared projects keep their own
  // order.
  return {
    canEdit,
    canComplete,
    contributorOf,
    /** The newest first, without drafts. */
    published: (instituteId?: string) =>
      projects
        .filter((project) => project.projectStatus !== 'DRAFT' && (!instituteId || project.instituteId === instituteId))
        .sort((one, other) => other.createTime - one.createTime),
    drafts: (instituteId: string, selves: Member[]) =>
      projects.filter(
        (project) =>
          project.projectStatus === 'DRAFT' && project.instituteId === instituteId && canEdit(selves, project),
      ),
    // An undefined id matches nothing and ends in the same 404 as an unknown one.
    find: (id: string | undefined) =>
      projects.find(({ projectId }) => projectId === id) ?? refuse(404, 'No such project'),
    // A draft that the reader cannot edit gets the same answer as an unknown slug, so the reply
    // does not tell that it exists.
    findBySlug(slug: string, selves: Member[]) {
      const project = projects.find((each) => each.slug === slug);
      const isVisible = project && (project.projectStatus !== 'DRAFT' || canEdit(selves, project));
      return isVisible ? project : refuse(404, 'This project is not there any more');
    },
    /** The teachers of a class. The open community has none of its own: those of every school help out. */
    approversFor(instituteId: string, studentClass: string) {
      // A teacher whose profile lists SEVEN and EIGHT fits EIGHT but not NINE. An empty list fits
      // no class, whereas a missing profile or list counts as fitting.
      const teaches = ({ userId }: Member) => {
        const profile = people.profiles.faculty.find((each) => each.userId === userId);
        // Of the teachers of other schools nobody knows the classes.
        return profile?.classSectionSubjectList?.some((each) => each.studentClass === studentClass) ?? true;
      };
      return members
        .everybody()
        .filter(
          (each) =>
            each.type === 'FACULTY' &&
            (instituteId === OPEN_COMMUNITY ? each.instituteId !== undefined : each.instituteId === instituteId) &&
            teaches(each),
        );
    },
    // Touches only projects that wait for approval, so calling it again changes nothing.
    approveAll() {
      for (const project of projects) {
        if (project.publishedStatus === 'PENDING_APPROVAL') project.publishedStatus = 'APPROVED';
      }
    },
    /** The project as the given reader finds it. */
    show(project: Project, reader: Member | undefined, context: Context) {
      // Without a reader there are no selves, and every right below comes out false.
      const selves = reader ? members.selvesOf(context, reader) : [];
      // These three ids stay out of the reply, which gives names instead. A project without an
      // approver has an empty assigneeName and requires no evaluation from anybody.
      const { creatorId, editorId, approverId, ...record } = project;
      return {
        ...record,
        createdBy: members.find(creatorId)?.name,
        lastUpdatedBy: members.find(editorId)?.name,
        assigneeName: members.find(approverId)?.name ?? '',
        totalContribution: contributionsTo(project.projectId).length,
        canEdit: canEdit(selves, project),
        canMarkAsCompleted: canComplete(selves, project),
        contributionAllowed: contributorOf(selves, project) !== undefined,
        evaluationRequired: selves.some(({ userId }) => userId === approverId),
        evaluated: project.publishedStatus === 'APPROVED',
      };
    },
  };
}

import { isRecord, listIn, readList, readPlainList, readRecord, readTexts, withPlainFields } from '@/core/api/contents';

/** Who takes part in a project; a list tells no more than the picture. */
export type Participant = { username?: string; studentClass?: string; profileImage?: string };

/** Group work inside a community. What an account may do with it is told for the account that asked. */
export type Project = {
  /** Tells a project from the other records that have an id. */
  entityType: 'PROJECT';
  id: string;
  /** By which its contributions, its summary and its approval know it. */
  projectId: string;
  /** Opens the project. */
  slug?: string;
  title?: string;
  shortBrief?: string;
  /** HTML. */
  description?: string;
  /** The cover. */
  attachmentUrl?: string;
  country: string[];
  studentclass?: string;
  /** The academic year. */
  session?: string;
  createTime?: number | string;
  /** The key of the community, as "SCIENCE_CLUB". */
  communityCategory?: string;
  /** The topic. */
  category?: string;
  projectStatus?: string;
  publishedStatus?: string;
  canEdit?: boolean;
  canMarkAsCompleted?: boolean;
  evaluationRequired?: boolean;
  evaluated?: boolean;
  contributionAllowed?: boolean;
  userList: Participant[];
  participantUserIds: string[];
  createdBy?: string;
  lastUpdatedBy?: string;
  /** Whom it was sent to for approval. */
  assigneeName?: string;
  totalContribution?: number;
  /** Kept outside the app; `type` is "GOOGLE_DOCS" or "GOOGLE_DRIVE". */
  documents: { type?: string; link: string }[];
  instituteId?: string;
  instituteName?: string;
};

type Attached = { attachment?: { attachmentUrl?: string } };
type SentProject = Omit<Project, 'attachmentUrl'> & Attached;

const urlOf = ({ attachment }: Attached) => (isRecord(attachment) ? attachment.attachmentUrl : undefined);

/** One of whom nothing is told takes part all the same. */
const readParticipants = (contents: unknown): Participant[] =>
  readList<Participant & Attached>(
    listIn(contents).map((each) => each ?? {}),
    isRecord,
    ['attachment'],
  ).map(({ attachment, ...participant }) =>
    withPlainFields({ ...participant, profileImage: participant.profileImage || urlOf({ attachment }) }),
  );

const idOf = ({ id, projectId }: Partial<SentProject>) => id || projectId;

const fromSent = ({ attachment, ...project }: SentProject): Project => ({
  ...withPlainFields({ ...project, attachmentUrl: urlOf({ attachment }) }),
  entityType: 'PROJECT',
  id: project.id || project.projectId,
  projectId: project.projectId || project.id,
  country: readTexts(listIn(project.country)),
  userList: readParticipants(project.userList),
  participantUserIds: readTexts(listIn(project.participantUserIds)),
  documents: readPlainList(listIn(project.documents), ({ link }) => link),
});

export const readProjects = (contents: unknown) =>
  readList<SentProject>(contents, idOf, ['attachment', 'country', 'userList', 'participantUserIds', 'documents']).map(
    fromSent,
  );

export function readProject(contents: unknown) {
  const project = readRecord<SentProject>(contents, idOf);
  return project && fromSent(project);
}

import { ask, askForAny } from '@/core/api/ask';
import { readPlainList } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/refusal';
import { readProject, readProjects } from '@/core/records/projects';
import type { KindCount } from '../posts/mediaKinds';
import { readPage } from '../readPage';

type PublicProjectsRequest = {
  /** A community's slug, or "all". */
  communityCategory: string;
  /** A topic, or "all". */
  category: string;
  customFilterType: 'studentClass' | 'institute' | 'country' | null;
  /** Classes, institutes or countries, separated by commas. */
  customFilter: string | null;
};

/** Those that everybody may see. */
export const getAllUnauthProject = askForAny(
  (request: PublicProjectsRequest) => ({
    url: Apis.GetUnAuthProjectList({ ...request, page: 0, size: 200 }),
    credentials: true,
  }),
  (contents) => readPage(contents, readProjects).items,
);

type ProjectsRequest = {
  /** None for a visitor. */
  requestingUserId: string | undefined;
  /** None for the open community. */
  instituteId: string | undefined;
  /** None for every class. */
  studentClass: string | undefined;
  /** A community's slug, or "all". */
  communityCategory: string;
  /** A topic, or "all". */
  category: string;
  page: number;
};

export const getBandroList = askForAny(
  (request: ProjectsRequest) => ({ url: Apis.GetBandroList({ ...request, size: 5 }) }),
  (contents) => readPage(contents, readProjects),
);

/** The projects of an institute, with how far each has come. */
export const getBandroSummary = askForAny(
  (request: Pick<ProjectsRequest, 'requestingUserId' | 'instituteId' | 'page'>) => ({
    url: Apis.GetBandroSummary({
      ...request,
      studentClass: undefined,
      size: 5,
      communityCategory: 'all',
      category: 'all',
    }),
    credentials: true,
  }),
  (contents) => readPage(contents, readProjects),
);

/** Whether somebody may start projects. */
export const getProjectPermission = ask(
  (starter: { instituteId: string | undefined; userId: string | undefined }) => ({
    url: Apis.GetProjectPermission(starter),
  }),
  (contents) => contents === true,
);

export const getBandroDetail = ask(
  (request: { slug: string; postRequestingUserId: string | undefined }) => ({
    url: Apis.GetProjectDetailsBySlug(request),
  }),
  readProject,
);

/** How many posts there are for a project, by their types. */
export const getProjectPostCount = askForAny(
  (projectId: string) => ({ url: Apis.GetProjectPostCount(projectId) }),
  (contents) => readPlainList<KindCount>(contents, ({ type }) => type),
);

/** Somebody who can approve a project. */
export type ActiveFaculty = { id: string; name: string };

export const getActiveFaculties = askForAny(
  (request: { instituteId: string | undefined; studentClass: string | undefined }) => ({
    url: Apis.GetActiveFaculties(request),
  }),
  (contents) => readPlainList<ActiveFaculty>(contents, ({ id, name }) => id && name),
);

type ProjectApprovalRequest = {
  projectId: string;
  /** One. */
  facultyId: [string];
  /** Who sends it. */
  userId: string | undefined;
};

export const sendProjectForApproval = ask((body: ProjectApprovalRequest) => ({
  method: 'POST',
  url: Apis.SendProjectForApproval,
  success: '202 ACCEPTED',
  body,
  credentials: true,
}));

/** Makes a document of a project, and gives its address. */
export const getSummarizeProject = ask(
  (projectId: string) => ({
    method: 'POST',
    url: Apis.GetSummarizeProject,
    success: 200,
    body: { entityId: projectId, entityType: 'PROJECT' },
    credentials: true,
  }),
  (contents) => {
    const [document] = readPlainList<{ s3url: string }>(contents, ({ s3url }) => s3url);
    if (!document) throw new Refusal();
    return document.s3url;
  },
);

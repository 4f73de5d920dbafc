import { ask } from '@/core/api/ask';
import { Apis } from '@/core/api/endpoints';
import { readProjects } from '@/core/store/projects';
import { readPage } from '../../readPage';

/** The projects of an institute. */
export const getBandroSummary = ask(
  (request: { requestingUserId: string | undefined; instituteId: string | undefined; page: number }) => ({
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

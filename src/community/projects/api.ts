import { ask } from '@/core/api/ask';
import { Apis } from '@/core/api/endpoints';
import { readProjects } from '@/core/store/projects';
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
export const getAllUnauthProject = ask(
  (request: PublicProjectsRequest) => ({
    url: Apis.GetUnAuthProjectList({ ...request, page: 0, size: 200 }),
    credentials: true,
  }),
  (contents) => readPage(contents, readProjects).items,
);

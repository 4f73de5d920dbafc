import { accountsEndpoints } from './accounts';
import { assessmentsEndpoints } from './assessments';
import { communityEndpoints } from './community';
import { forumsAndProjectsEndpoints } from './forumsAndProjects';
import { instituteEndpoints } from './institute';
import { newsEndpoints } from './news';
import { newslettersEndpoints } from './newsletters';

export { type AddressValue, ML_URL } from './address';

/** The address of every endpoint of the three backends, by key. */
export const Apis = {
  ...accountsEndpoints,
  ...newsEndpoints,
  ...communityEndpoints,
  ...forumsAndProjectsEndpoints,
  ...instituteEndpoints,
  ...assessmentsEndpoints,
  ...newslettersEndpoints,
} as const;

import { useLoad } from '@/core/api/useLoad';
import { getSchoolNewsEventsUnauth } from '../../schoolFeeds/api';
import { getProjectPostCount } from './api';
import { type ContributionKind, contributionKinds } from './contributionKinds';

/** What was written for a project, of one kind, and how much there is of each. */
export function useContributions(projectId: string, kind: ContributionKind) {
  const request = { newsFeedType: contributionKinds[kind].newsFeedType, entityId: projectId, page: 0, size: 200 };

  return {
    counts: useLoad(['contribution counts', projectId], () => getProjectPostCount(projectId)).data,
    posts: useLoad(['contributions', request], () => getSchoolNewsEventsUnauth(request), { keepLast: true }),
  };
}

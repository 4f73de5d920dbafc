import { useLoad } from '@/core/api/useLoad';
import { type MediaKind, mediaKinds } from '../../posts/mediaKinds';
import { getSchoolNewsEventsUnauth } from '../../schoolFeeds/api';
import { getProjectPostCount } from '../api';

/** What was written for a project, of one kind, and how much there is of each. */
export function useContributions(projectId: string, kind: MediaKind) {
  const request = { newsFeedType: mediaKinds[kind].newsFeedType, entityId: projectId, page: 0, size: 200 };

  return {
    counts: useLoad(['contribution counts', projectId], () => getProjectPostCount(projectId)).data,
    posts: useLoad(['project contributions', request], () => getSchoolNewsEventsUnauth(request), { keepLast: true }),
  };
}

import { ask } from '@/core/api/ask';
import { readCount, readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { readPosts } from '@/core/records/posts';
import { readPage } from '../readPage';

export type SchoolFeedRequest = {
  /** Missing for visitors. */
  postRequestingUserId?: string;
  newsFeedType: string;
  page: number;
  size: number;
};

/** What schools tell of themselves; with `entityId`, what was written for one project. */
export const getSchoolNewsEventsUnauth = ask(
  ({
    newsFeedType,
    entityId,
    page,
    size,
  }: Omit<SchoolFeedRequest, 'postRequestingUserId'> & { entityId?: string }) => ({
    url: Apis.GetSchoolNewsEventsUnauth({ newsFeedType, entityId, page, size }),
  }),
  (contents) => readPage(contents, readPosts).items,
);

export const getJuniorReporterPostList = ask(
  ({ postRequestingUserId, newsFeedType, page, size }: SchoolFeedRequest) => ({
    url: Apis.GetJuniorReporterPostList({ postRequestingUserId, newsFeedType, page, size }),
  }),
  (contents) => readPage(contents, readPosts).items,
);

export const getSpotLight = ask(
  (request: { page: number; size: number }) => ({ url: Apis.GetSpotLight(request) }),
  (contents) => {
    const sent = readRecord<{ content?: unknown; totalPages?: number }>(contents);
    return { posts: readPosts(sent?.content), totalPages: readCount(sent?.totalPages) };
  },
);

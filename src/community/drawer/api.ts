import { ask } from '@/core/api/ask';
import { readList, readPlainList, readRecord, withPlainFields } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { UserKind } from '@/core/constants';

type Statistics = { collaborations?: number; members?: number };

export const getStatsData = ask(
  (community: { instituteId: string | null | undefined; communityLibrary: boolean }) => ({
    url: Apis.GetStatsData(community),
    credentials: true,
  }),
  (contents): Statistics => withPlainFields(readRecord<Statistics>(contents) ?? {}),
);

export type School = { instituteId: string; name?: string; profileImageurl?: string; city?: string };

type SentSchool = Omit<School, 'city'> & { addressDetail?: { city?: string } };

/** The schools that contribute most. */
export const getTopSchools = ask(
  () => ({ url: Apis.GetTopSchools(), credentials: true }),
  (contents): School[] =>
    readList<SentSchool>(contents, ({ instituteId }) => instituteId).map(({ addressDetail, ...school }) =>
      withPlainFields({ ...school, city: addressDetail?.city }),
    ),
);

export type Member = { userId: string; name?: string; profileImageurl?: string; type?: UserKind };

const readMembers = (contents: unknown) => readPlainList<Member>(contents, ({ userId }) => userId);

/** The members who contribute most. */
export const getTopMembers = ask(
  (request: { limit: number }) => ({ url: Apis.GetTopUsers(request), credentials: true }),
  readMembers,
);

type MembersRequest = { instituteId: string | null | undefined; communityLibrary: boolean; page: number };
type SentMembers = { content: unknown; page: { totalPages: number } };

/** Page by page all members, those who contribute most first. */
export const getPostMembers = ask(
  (request: MembersRequest) => ({ url: Apis.GetPostMembers({ ...request, size: 120 }), credentials: true }),
  (contents) => {
    const sent = readRecord<SentMembers>(contents, ({ content, page }) => content && page);
    return { members: readMembers(sent?.content), totalPages: sent?.page.totalPages ?? 0 };
  },
);

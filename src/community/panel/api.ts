import { ask, askForAny } from '@/core/api/ask';
import { readCount, readPlainList, readRecord, withPlainFields } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { UserKind } from '@/core/constants';

type Community = { instituteId: string | null | undefined; communityLibrary: boolean };

type Figures = { collaborations?: number; members?: number };

export const getStatsData = ask(
  (community: Community) => ({ url: Apis.GetStatsData(community), credentials: true }),
  (contents): Figures => withPlainFields(readRecord<Figures>(contents) ?? {}),
);

export type Member = { userId: string; name?: string; profileImageurl?: string; type?: UserKind };

export const readMembers = (contents: unknown) => readPlainList<Member>(contents, ({ userId }) => userId);

type SentMembers = { content: unknown; page: { totalPages: number } };

/** Page by page all members, those who contribute most first. */
export const getPostMembers = askForAny(
  (request: Community & { page: number }) => ({
    url: Apis.GetPostMembers({ ...request, size: 120 }),
    credentials: true,
  }),
  (contents) => {
    const sent = readRecord<SentMembers>(contents, ({ content, page }) => content && page);
    return { members: readMembers(sent?.content), totalPages: readCount(sent?.page.totalPages) };
  },
);

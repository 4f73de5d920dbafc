import { ask, askForAny, askToDelete } from '@/core/api/ask';
import { isRecord, listIn, readPlainList, readRecord, withPlainFields } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { Page } from '@/core/api/pages';
import { type Forum, readForum, readForums } from '@/core/records/forums';
import { readPage } from '../readPage';

const forumsIn = (contents: unknown) => readPage(contents, readForums).items;

type ForumListRequest = {
  /** None for a visitor. */
  requestingUserId: string | undefined;
  /** A community's slug, or "all". */
  communityCategory: string;
  /** A topic, or "all". */
  category: string;
  /** Null outside an institute's own community. */
  instituteId: string | null | undefined;
};

export const getForumList = askForAny(
  (request: ForumListRequest) => ({ url: Apis.GetForumList({ ...request, page: 0, size: 100 }) }),
  forumsIn,
);

type PublicForumRequest = {
  communityCategory: string;
  category: string;
  customFilterType?: 'ALL' | 'institute';
  /** Institutes, separated by commas. */
  customFilter?: string;
};

/** Those that everybody may see. */
export const getAllUnauthForum = askForAny(
  ({ customFilterType, customFilter, ...request }: PublicForumRequest) => ({
    url: Apis.GetUnAuthForumList({
      ...request,
      instituteId: undefined,
      customFilterType,
      customFilter,
      page: 0,
      size: 200,
    }),
    credentials: true,
  }),
  forumsIn,
);

type TopForumsRequest = {
  instituteId: string | null | undefined;
  /** Empty for every community. */
  category: string;
  requestingUserId: string | undefined;
};

export const getTopRatedDiscussion = askForAny(
  (request: TopForumsRequest) => ({
    url: Apis.GetTopRatedDiscussion({ ...request, page: 0, size: 5 }),
    credentials: true,
  }),
  forumsIn,
);

/** Forums that have to do with one. */
export const fetchForumRelatedPost = askForAny(
  (request: { forumId: string; instituteId: string | null | undefined }) => ({
    url: Apis.forumRelatedPosts({ ...request, page: 0, size: 5 }),
    credentials: true,
  }),
  forumsIn,
);

type ForumRequest = {
  requestingUserId: string | undefined;
  slug: string;
  /** Null outside an institute's own community. */
  instituteId: string | null | undefined;
};

export const getForumDetaislBySlug = ask(
  (request: ForumRequest) => ({ url: Apis.GetForumDetailsBySlug({ ...request, requestByZentroviaAdmin: false }) }),
  readForum,
);

/** Whether an account may react to a forum and comment on it. */
export const getForumReactionStatus = ask(
  (request: { slug: string; requestingUserId: string | undefined }) => ({
    url: Apis.GetReactionStatus(request),
    credentials: true,
  }),
  (contents) => contents === true,
);

/** The forums that somebody looks after. */
export const getForumSummary = askForAny(
  (request: { instituteId: string | undefined; page: number }) => ({
    url: Apis.GetForumSummary({ ...request, size: 5 }),
    credentials: true,
  }),
  (contents): Page<Forum> => readPage(contents, readForums),
);

export const deleteForum = askToDelete((forumId: string) => ({
  method: 'DELETE',
  url: Apis.DeleteForum({ forumId }),
  success: '202 ACCEPTED',
  credentials: true,
}));

export type GeneratedSummary = {
  title?: string;
  description?: string;
  /** The gist of single comments. */
  commentSummary: { userName?: string; content?: string }[];
};

type SentSummary = Omit<GeneratedSummary, 'commentSummary'> & { commentSummary?: unknown };

/** Null when there is none. */
export const getSummarizeForum = ask(
  (forumId: string) => ({
    method: 'POST',
    url: Apis.GetSummarizeForum,
    success: 200,
    body: { entityId: forumId, entityType: 'FORUM' },
    credentials: true,
  }),
  (contents): GeneratedSummary | null => {
    const sent = readRecord<SentSummary>(Array.isArray(contents) ? contents[0] : null);
    return (
      sent && {
        ...withPlainFields(sent),
        commentSummary: readPlainList(listIn(sent.commentSummary), isRecord),
      }
    );
  },
);

type SummaryReader = { forumId: string; userId: string | undefined };

/** Whether somebody may still say if a summary was helpful. */
export const fetchForumActionButton = ask(
  (reader: SummaryReader) => ({ url: Apis.GetActionForForum(reader), credentials: true }),
  Boolean,
);

export const summaryFeedbackAction = ask(
  ({ forumId, userId, eventType }: SummaryReader & { eventType: 'LIKE' | 'DISLIKE' }) => ({
    method: 'POST',
    url: Apis.SummaryFeedbackAction,
    success: 200,
    body: { entityId: forumId, eventType, userId },
    credentials: true,
  }),
);

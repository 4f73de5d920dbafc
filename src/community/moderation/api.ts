/*
 * Holds the requests for looking after a community: posts that wait for approval, the decisions
 * made on a post, and reports with the people who made them. Each sends credentials. Lists of
 * reports and reporters keep the page that `readOpenPage` returns, whereas pending posts and the
 * history come back as plain lists.
 */
import { ask, askForAny } from '@/core/api/ask';
import { readCount, readPlainList } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { type Post, readPosts } from '@/core/records/posts';
import { readReportedEntities } from '@/core/records/reports';
import { readOpenPage, readPage } from '../readPage';

/** Whose posts are looked after, and by whom. */
type Moderator = { instituteId: string | undefined; postRequestingUserId: string | undefined };

/**
 * Asked for without a kind of post, unlike the list below, so the number does not depend on which
 * kind is being looked at.
 */
export const getPendingApprovalCount = ask(
  (moderator: Moderator) => ({ url: Apis.GetPendingApprovalCount(moderator), credentials: true }),
  readCount,
);

/**
 * The caller picks the page and its size, but gets only the items; whatever else `readPage`
 * returns is dropped here.
 */
export const getPendingApprovalList = askForAny(
  (request: Moderator & { newsFeedType: string; page: number; size: number }) => ({
    url: Apis.GetPendingApprovalList(request),
    credentials: true,
  }),
  (contents) => readPage(contents, readPosts).items,
);

/** One decision on a post. */
export type ApprovalHistoryEntry = {
  /**
   * Serves as the key of the table row in the history.
   */
  id: string;
  updatedTime?: number | string;
  /**
   * Can be missing, in which case the history shows a dash.
   */
  postVisibility?: NonNullable<Post['postVisibility']>;
  /** Who decided; nobody where it was an automatic check. */
  username?: string;
};

export const getApprovalHistory = askForAny(
  (postId: string) => ({ url: Apis.GetApprovalHistory(postId), credentials: true }),
  (contents) => readPlainList<ApprovalHistoryEntry>(contents, ({ id }) => id),
);

type ReportsRequest = {
  instituteId: string | undefined;
  requestingUserId: string | undefined;
  page: number;
  size: number;
};

/**
 * Hands on the whole result of `readOpenPage` and not just its items, in contrast to the list of
 * pending posts.
 */
export const getReportedPostList = askForAny(
  (request: ReportsRequest) => ({ url: Apis.GetReportedPostList(request), credentials: true }),
  (contents) => readOpenPage(contents, readReportedEntities),
);

/** One report, with who made it. */
export type ReporterEntry = {
  userId: string;
  profileImage?: string;
  username?: string;
  /** What they are, as "CANDIDATE". */
  type?: string;
  createTime?: number | string;
  reason?: string;
};

/**
 * Two readers work together: `readOpenPage` deals with the page, and the inner one with its
 * entries, which it tells apart by the reporter's `userId`.
 */
export const getReportedByUsers = askForAny(
  (request: { entityId: string; page: number; size: number }) => ({
    url: Apis.GetReportedByUsers(request),
    credentials: true,
  }),
  (contents) => readOpenPage(contents, (entries) => readPlainList<ReporterEntry>(entries, ({ userId }) => userId)),
);

/**
 * Shared by removing and ignoring. `entityId` names what was reported; since both send the same
 * body and expect "202 ACCEPTED", only the URL tells the two decisions apart.
 */
type ReportAction = { actionTakenByUserId: string | undefined; entityId: string };

/** Takes the reported post or forum out of the community. */
export const removeReportedPost = ask((body: ReportAction) => ({
  method: 'POST',
  url: Apis.RemoveReportedPost,
  success: '202 ACCEPTED',
  body,
  credentials: true,
}));

/** Leaves it where it is. */
export const ignoreReportedPost = ask((body: ReportAction) => ({
  method: 'POST',
  url: Apis.IgnoreReportedPost,
  success: '202 ACCEPTED',
  body,
  credentials: true,
}));

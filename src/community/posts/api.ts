import { ask, askForAny, askToDelete } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { readCount, readPlainList, readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { Page } from '@/core/api/pages';
import type { ApiEnvelope } from '@/core/api/replies';
import type { ReportReason } from '@/core/constants';
import { type Post, type PostAsIdentity, readPost, readPosts } from '@/core/records/posts';
import type { Contact } from '@/core/session/posting';
import { readPage } from '../readPage';

/** The accounts as which a contact may post, react and comment. */
export const getEntityUserList = askForAny(
  (contact: Contact) => ({ url: Apis.GetEntityUserList(contact), credentials: true }),
  (contents) => readPlainList<PostAsIdentity>(contents, ({ userId }) => userId),
);

/** Whether somebody may post and comment: not for a time after several reports. */
export const getPostEligiblityCheck = ask(
  (account: { userId: string | undefined }) => ({ url: Apis.GetPostEligibility(account), credentials: true }),
  (contents) => contents === true,
);

/** Whether an institute reviews new and changed posts before others see them. */
export const checkEntityPermissionData = ask(
  (instituteId: string | undefined) => ({ url: Apis.CheckEntityPermissionData(instituteId), credentials: true }),
  (contents) => readRecord<{ aiApproval?: boolean }>(contents)?.aiApproval === true,
);

type DetailsRequest = {
  postRequestingUserId: string | undefined;
  slug: string;
  /** Null outside an institute's own community. */
  instituteId: string | null | undefined;
};

export const getFeedsDetails = ask(
  (request: DetailsRequest) => ({
    url: Apis.GetPostDetails({ ...request, requestByZentroviaAdmin: false }),
    credentials: true,
  }),
  readPost,
);

/** A changed post. `appeal` hands a pending one in again. */
export type EditPostRequest = { postId: string; description: string; attachmentTitle: string; appeal?: boolean };

export const editCommunityPost = ask(({ postId, description, attachmentTitle, appeal }: EditPostRequest) => {
  const body = new FormData();
  body.append('postId', postId);
  body.append('description', description);
  body.append('attachmentTitle', attachmentTitle);
  body.append('hashTags', '');
  if (appeal) body.append('appeal', 'true');
  return { method: 'POST', url: Apis.EditCommunityPost, success: '202 ACCEPTED', body, credentials: true };
});

export const deleteCommunityPost = askToDelete((postId: string) => ({
  method: 'POST',
  url: Apis.DeleteCommunityPost(postId),
  success: '202 ACCEPTED',
  body: {},
  credentials: true,
}));

export type ReportRequest = {
  reporterId: string;
  entityId: string;
  entityType: 'POST' | 'FORUM';
  reason: ReportReason;
  /** With the reason "OTHERS"; else empty. */
  description: string;
};

/** Gives the whole reply: "201 CREATED" took the report, "409 CONFLICT" tells that there is one already. */
export const reportCommunityPost = call<[report: ReportRequest], ApiEnvelope>((report) => ({
  method: 'POST',
  url: Apis.ReportCommunityPost,
  body: report,
  credentials: true,
}));

export const saveCommunityPost = ask((body: { userId: string; postId: string; markFeatured: boolean }) => ({
  method: 'POST',
  url: Apis.SaveCommunityPost,
  success: 201,
  body,
  credentials: true,
}));

type MagazineRequest = {
  instituteId: string | null | undefined;
  userId: string;
  postId: string;
  markMagazineEntity: boolean;
};

export const saveMagzineData = ask((body: MagazineRequest) => ({
  method: 'POST',
  url: Apis.AddPostInMagzine,
  success: 201,
  body,
  credentials: true,
}));

/** "ANYONE" approves a pending post, "BLOCKED" declines it. */
export type Approval = { postId: string; postVisibility: 'ANYONE' | 'BLOCKED'; approverId: string | undefined };

export const updateApprovalStatus = ask((body: Approval) => ({
  method: 'POST',
  url: Apis.UpdateApprovalStatus,
  success: '202 ACCEPTED',
  body,
  credentials: true,
}));

type FeedRequest = {
  postRequestingUserId: string | undefined;
  newsFeedType: string;
  /** A community's slug, or "all". */
  communityCategory: string;
  /** A topic, or "all". */
  category: string;
  customFilterType: '' | 'studentClass' | 'institute' | 'country' | null;
  /** Classes, institutes or countries, separated by commas. */
  customFilter: string | null;
  /** Null for the community of every institute. */
  instituteId: string | null | undefined;
  page: number;
  size: number;
};

export const fetchCommunityFeedsData = askForAny(
  (request: FeedRequest) => ({ url: Apis.GetCommunityFeedsData(request), credentials: true }),
  (contents): Page<Post> => readPage(contents, readPosts),
);

const postsIn = (contents: unknown) => readPage(contents, readPosts).items;

export const getTopRatedPost = askForAny(
  (request: { userId: string | undefined; page: number; size: number }) => ({
    url: Apis.GetTopRatedPost(request),
    credentials: true,
  }),
  postsIn,
);

type OwnPostsRequest = {
  userId: string | undefined;
  instituteId: string | null | undefined;
  newsFeedType: 'LATEST';
  page: number;
  size: number;
};

export const getMyContributions = askForAny(
  (request: OwnPostsRequest) => ({ url: Apis.GetMyContribution(request), credentials: true }),
  postsIn,
);

export const getMyActivity = askForAny(
  (request: OwnPostsRequest) => ({ url: Apis.GetMyActivity(request), credentials: true }),
  postsIn,
);

export const getPendingPosts = askForAny(
  (request: OwnPostsRequest) => ({ url: Apis.GetPendingPost(request), credentials: true }),
  (contents) => ({
    posts: postsIn(contents),
    total: readCount(readRecord<{ totalElements?: number }>(contents)?.totalElements),
  }),
);

/** Those that an account has saved. */
export const getFeaturedPost = askForAny(
  (account: { userId: string | undefined }) => ({ url: Apis.GetFeaturedPost(account), credentials: true }),
  readPosts,
);

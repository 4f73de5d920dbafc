import { main, recommend } from './address';

export const communityEndpoints = {
  // Community home, feeds and posting permissions.
  GetCommunityCategories: main(
    '/backend/post/community/stats?communityLibrary={communityLibrary}&projectView={projectView}&forumView={forumView}&instituteId={instituteId}&requestingUserId={requestingUserId}',
  ),
  GetCommunityFeedsData: main(
    '/post/getNewsFeed?postRequestingUserId={postRequestingUserId}&newsFeedType={newsFeedType}&communityCategory={communityCategory}&category={category}&customFilterType={customFilterType}&customFilter={customFilter}&instituteId={instituteId}&page={page}&size={size}',
  ),
  GetStatsData: main('/backend/post/stats?communityLibrary={communityLibrary}&instituteId={instituteId}'),
  GetTopSchools: () => main('/post/top/institute'),
  GetTopUsers: main('/post/top/users?limit={limit}'),
  GetFeaturedPost: main('/featured/post/featured?userId={userId}'),
  SaveCommunityPost: main('/featured/post/add'),
  GetUserWiseCommunities: main('/post/get/permission?mobile={mobile}&email={email}'),
  GetCommunityPostPermission: main('/post/get/permission?mobile={mobile}&email={email}'),
  GetPostInList: main('/post/get/associated/institute?type={type}&mobile={mobile}&email={email}'),
  GetEntity: main('/post/get/associated/entity?mobile={phoneNumber}&email={email}'),
  GetEntityUserList: main('/post/get/associated/entity?mobile={mobile}&email={email}'),
  GetPostEligibility: recommend('/users/get-post-eligibility-status?userId={userId}'),
  GetPostAIApproval: main('/subscription/check/institute/ai-approval?instituteId={1}'),
  CheckEntityPermissionData: main('/subscription/valid/entity-permission?instituteId={1}'),

  // Posts and attachments.
  CreateCommunityPost: main('/post/createUpdated'),
  EditCommunityPost: main('/backend/post/edit'),
  DeleteCommunityPost: main('/backend/post/delete/{1}'),
  GetPostDetails: main(
    '/post/getDetailsBySlug?postRequestingUserId={postRequestingUserId}&slug={slug}&instituteId={instituteId}&requestByZentroviaAdmin={requestByZentroviaAdmin}',
  ),
  UploadAttachment: main('/backend/file/uploadAttachment'),
  ConvertPDFToImage: main('/backend/file/convert-pdf-to-images'),
  ReportCommunityPost: main('/backend/report/add'),

  // Reactions and comments.
  CreateLike: main('/backend/like/create'),
  GetLikeList: main('/like/getUsers/{postId}?userId={userId}&type={type}&page={page}&size={size}'),
  GetLikeEventCount: main('/backend/like/likeEventCount/{postId}'),
  CheckLikeActivity: main('/backend/like/check?activityId={activityId}&userId={userId}'),
  CreateComment: main('/backend/comment/create'),
  EditComment: main('/backend/comment/edit'),
  DeleteComment: main('/backend/comment/delete/?commentId={commentId}'),
  GetCommentsByActivity: main('/comment/getCommentsByActivityId/{activityId}?userId={userId}&page={page}&size={size}'),

  // The user's own post lists.
  GetMyContribution: main(
    '/post/user/getNewsFeed?instituteId={instituteId}&postRequestingUserId={userId}&newsFeedType={newsFeedType}&page={page}&size={size}',
  ),
  GetMyActivity: main(
    '/post/collaboration/getNewsFeed?instituteId={instituteId}&postRequestingUserId={userId}&newsFeedType={newsFeedType}&page={page}&size={size}',
  ),
  GetPendingPost: main(
    '/post/candidate/pending_approval?instituteId={instituteId}&postRequestingUserId={userId}&newsFeedType={newsFeedType}&page={page}&size={size}',
  ),
  GetTopRatedPost: main('/post/top/rated?postRequestingUserId={userId}&page={page}&size={size}'),

  // Community members.
  GetPostMembers: main(
    '/post/members?instituteId={instituteId}&communityLibrary={communityLibrary}&page={page}&size={size}',
  ),
  GetCommunityMemberList: main(
    '/community-member/public/get-community-member-list?memberType={memberType}&communityCategory={communityCategory}&page=0&size=100',
  ),
  GetAssociateUserList: main(
    '/community-member/get-associated-user-list?memberType={memberType}&communityCategory={communityCategory}&page=0&size=100',
  ),
  CreateMemberToCommunity: main('/community-member/create'),
  CheckCommunityAddMemberPermission: main(
    '/community-member/add/member/permission?userId={userId}&communityCategory={communityCategory}',
  ),
};

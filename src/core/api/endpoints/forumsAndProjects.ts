import { main, recommend } from './address';

const schoolNewsEvents = main(
  '/post/unauth/getNewsFeed?newsFeedType={newsFeedType}&communityCategory=undefined&category=undefined&customFilterType=undefined&entityId={entityId}&customFilter=undefined&instituteId=undefined&page={page}&size={size}',
);

export const forumsAndProjectsEndpoints = {
  // Community library and school feeds.
  GetCommunityLibraryData: main(
    '/post/community/library?postRequestingUserId={postRequestingUserId}&newsFeedType={newsFeedType}&communityCategory={communityCategory}&category={category}&page={page}&size={size}',
  ),
  GetComminityCategoryCount: main(
    '/backend/post/library/count_by_type?communityCategory={communityCategory}&category={category}',
  ),
  GetSpotLight: main('/post/student/spotlight?page={page}&size={size}'),
  // An empty or zero entity id means none.
  GetSchoolNewsEventsUnauth: (values: Parameters<typeof schoolNewsEvents>[0]) =>
    schoolNewsEvents({ ...values, entityId: values.entityId || undefined }),
  GetJuniorReporterPostList: main(
    '/post/junior/reporter?postRequestingUserId={postRequestingUserId}&newsFeedType={newsFeedType}&page={page}&size={size}',
  ),

  // Forums.
  GetForumList: main(
    '/forum/global/list?requestingUserId={requestingUserId}&communityCategory={communityCategory}&category={category}&instituteId={instituteId}&page={page}&size={size}',
  ),
  GetUnAuthForumList: main(
    '/forum/unauth/global/list?communityCategory={communityCategory}&category={category}&page={page}&size={size}&instituteId={instituteId}&customFilterType={customFilterType}&customFilter={customFilter}',
  ),
  GetForumDetailsBySlug: main(
    '/forum/getBySlug?requestingUserId={requestingUserId}&slug={slug}&instituteId={instituteId}&requestByZentroviaAdmin={requestByZentroviaAdmin}',
  ),
  GetForumSummary: main('/forum/list/{instituteId}?instituteId={instituteId}&page={page}&size={size}'),
  GetTopRatedDiscussion: main(
    '/forum/top/rated?instituteId={instituteId}&category={category}&requestingUserId={requestingUserId}&page={page}&size={size}',
  ),
  GetForumPermission: main('/forum/permission?userId={userId}&instituteId={instituteId}'),
  DeleteForum: main('/backend/forum/delete/{forumId}'),
  forumRelatedPosts: main('/backend/forum/related/{forumId}?instituteId={instituteId}&page={page}&size={size}'),
  GetReactionStatus: main('/backend/forum/check/reaction?slug={slug}&requestingUserId={requestingUserId}'),
  GetSummarizeForum: recommend('/recommended/entity-summarize'),
  GetActionForForum: recommend('/recommended/summary-feedback-status?userId={userId}&activityId={forumId}'),
  SummaryFeedbackAction: recommend('/recommended/summary-feedback'),

  // Projects.
  GetBandroList: main(
    '/project/list?requestingUserId={requestingUserId}&instituteId={instituteId}&studentClass={studentClass}&page={page}&size={size}&communityCategory={communityCategory}&category={category}',
  ),
  GetBandroSummary: main(
    '/project/list?requestingUserId={requestingUserId}&instituteId={instituteId}&studentClass={studentClass}&page={page}&size={size}&communityCategory={communityCategory}&category={category}',
  ),
  GetUnAuthProjectList: main(
    '/project/unauth/list?communityCategory={communityCategory}&category={category}&instituteId=undefined&page={page}&size={size}&customFilterType={customFilterType}&customFilter={customFilter}',
  ),
  GetProjectDetailsBySlug: main('/project/getDetailsBySlug?slug={slug}&postRequestingUserId={postRequestingUserId}'),
  GetProjectPermission: main('/project/check/permission?instituteId={instituteId}&userId={userId}'),
  GetProjectPermissionCheck: main('/project/get/permission?mobile={mobile}&email={email}'),
  SendProjectForApproval: main('/backend/project/send-for-approval'),
  GetProjectPostCount: main('/backend/post/count_by_type?entityId={1}'),
  GetSummarizeProject: recommend('/recommended/generate-project-magazine'),

  // Moderation of pending and reported posts.
  GetPendingApprovalCount: main(
    '/backend/post/institute/count/pending_approval?instituteId={instituteId}&postRequestingUserId={postRequestingUserId}',
  ),
  GetPendingApprovalList: main(
    '/post/institute/pending_approval?instituteId={instituteId}&postRequestingUserId={postRequestingUserId}&newsFeedType={newsFeedType}&page={page}&size={size}',
  ),
  UpdateApprovalStatus: main('/backend/post/update/status'),
  GetApprovalHistory: main('/post/history/list?postId={1}'),
  GetReportedPostList: main(
    '/report/list?instituteId={instituteId}&requestingUserId={requestingUserId}&page={page}&size={size}',
  ),
  GetReportedByUsers: main('/report/user/list?entityId={entityId}&page={page}&size={size}'),
  RemoveReportedPost: main('/backend/report/remove'),
  IgnoreReportedPost: main('/backend/report/ignore'),

  // Approval committee.
  GetCommitteeList: main('/approval/committee/list?instituteId={1}'),
  GetCommeteMember: main('/approval/committee/get?instituteId={instituteId}&userId={userId}'),
  GetCommitteeHistory: main('/backend/approval/commmittee/history?instituteId={instituteId}&userId={userId}'),
  UpdateMemberStatus: main('/backend/approval/commmittee/update/status'),
  AddCommittee: main('/backend/approval/commmittee/add'),
  UpdateCommittee: main('/backend/approval/commmittee/update'),
  GetUserList: main('/master/user/list?instituteId={instituteId}&userType={userType}'),
};

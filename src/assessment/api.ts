import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/records';

/** An assessment that waits for a candidate. */
type PendingAssessment = { endDate?: string | number };

export const getRecommendedAssignment = call<
  [candidate: { instituteId: string | undefined; userId: string | undefined }],
  ApiEnvelope<PendingAssessment>
>((candidate) => ({ url: Apis.GetRecommendedAssignment(candidate) }));

// Writing assessments. A refusal "409 CONFLICT" carries its reason in `message`.

const write = (url: string) =>
  call<[assessment: object], ApiEnvelope>((assessment) => ({ method: 'POST', url, body: assessment }));

export const createAssessmentApi = write(Apis.CreateAssessment);
/** The assessment's `id` goes with it. */
export const updateAssessmentApi = write(Apis.UpdateAssessment);
export const createAssessmentDraftApi = write(Apis.SaveToDraftAssessment);
/** Also for a copy. */
export const createNewsletterAssessmentApi = write(Apis.CreateNewsletterAssignment);
export const updateNewsletterAssessmentApi = write(Apis.UpdateNewsletterAssignment);

export const getDraftDetails = call<[draftId: string, userId: string], ApiEnvelope<object>>((draftId, userId) => ({
  url: Apis.GetDraftData(draftId, userId),
  credentials: true,
}));

export const getCopyDetails = call<[assignmentId: string, userId: string], ApiEnvelope<object>>(
  (assignmentId, userId) => ({ url: Apis.GetCopyData(assignmentId, userId), credentials: true }),
);

/** How candidates register by themselves at an institute. */
export const getAutoRegistrationApi = call<[instituteId: string], ApiEnvelope<{ autoRegistration?: boolean }>>(
  (instituteId) => ({ url: Apis.GetAutoRegistration(instituteId), credentials: true }),
);

import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/records';
import type { CustomUrlProfile } from '@/core/store/records';

/** An assessment that waits for a candidate. */
type PendingAssessment = { endDate?: string | number };

export const getUserDataByCustomUrl = call<
  [profile: { type?: string; customUrl: string | undefined }],
  ApiEnvelope<CustomUrlProfile>
>((profile) => ({ url: Apis.GetUserDataByCustomUrl(profile), credentials: true }));

export const getStudentDataByCustomUrl = call<[customUrl: string | undefined], ApiEnvelope<CustomUrlProfile>>(
  (customUrl) => ({ url: Apis.GetStudentDataByCustomUrl(customUrl), credentials: true }),
);

export const getRecommendedAssignment = call<
  [candidate: { instituteId: string | undefined; userId: string | undefined }],
  ApiEnvelope<PendingAssessment>
>((candidate) => ({ url: Apis.GetRecommendedAssignment(candidate) }));

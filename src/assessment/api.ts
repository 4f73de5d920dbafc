import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/replies';

/** An assessment that waits for a candidate. */
type PendingAssessment = { endDate?: string | number };

export const getRecommendedAssignment = call<
  [candidate: { instituteId: string | undefined; userId: string | undefined }],
  ApiEnvelope<PendingAssessment>
>((candidate) => ({ url: Apis.GetRecommendedAssignment(candidate) }));

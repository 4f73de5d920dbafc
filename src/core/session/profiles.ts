import { ask } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/replies';
import type { CustomUrlProfile, FacultyRecord } from '@/core/records/profiles';

// Look-ups of an account by its custom URL, one for each kind.

export const getUserDataByCustomUrl = call<
  [profile: { type?: string; customUrl: string | undefined }],
  ApiEnvelope<CustomUrlProfile>
>((profile) => ({ url: Apis.GetUserDataByCustomUrl(profile), credentials: true }));

export const getStudentDataByCustomUrl = call<[customUrl: string | undefined], ApiEnvelope<CustomUrlProfile>>(
  (customUrl) => ({ url: Apis.GetStudentDataByCustomUrl(customUrl), credentials: true }),
);

export const getInstituteDataByCustomUrl = call<
  [customUrl: string | undefined, userId: string | undefined],
  ApiEnvelope<CustomUrlProfile>
>((customUrl, userId) => ({ url: Apis.GetInstituteDataByCustomUrl(customUrl, userId), credentials: true }));

/** By the faculty member's own id. */
export const getFacultyDataByInstitudeId = call<[id: string | undefined], ApiEnvelope<FacultyRecord>>((id) => ({
  url: Apis.GetFacultyDataByInstitudeId(id),
  credentials: true,
}));

/** "INACTIVE" for a student who has left the school. */
export const getCandidateStatus = ask((student: { userId: string | undefined }) => ({
  url: Apis.CandidateStatus(student),
  credentials: true,
}));

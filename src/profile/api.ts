import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/records';
import type { CustomUrlProfile } from '@/core/store/records';

export const getInstituteDataByCustomUrl = call<
  [customUrl: string | undefined, userId: string | undefined],
  ApiEnvelope<CustomUrlProfile>
>((customUrl, userId) => ({ url: Apis.GetInstituteDataByCustomUrl(customUrl, userId), credentials: true }));

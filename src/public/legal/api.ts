import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/replies';

/** Whether the user is offered a copy of the privacy policy by e-mail. */
export const getPrivacyEmailTriggeredStatus = call<[userId: string], ApiEnvelope<boolean>>((userId) => ({
  url: Apis.GetPrivacyEmailTriggeredStatus(userId),
  credentials: true,
}));

export const sendPrivacyEmail = call<[userId: string], ApiEnvelope>((userId) => ({
  url: Apis.SendPrivacyEmail(userId),
  credentials: true,
}));

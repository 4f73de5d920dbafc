import { call } from '@/core/api/call';
import { readList } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/replies';
import { getUniqueId } from '@/device/deviceInfo';

/** The screens that have promotions, as the backend names them. */
export type PromotionScreenName =
  | 'CURRENT_AFFAIRS'
  | 'HOMEPAGE'
  | 'PROFILE_PAGE'
  | 'ASSESSEMENT'
  | 'CONFIGURATION'
  | 'NEWSLETTER'
  | 'MCQSCREEN'
  | 'QUESTIONBANK';

export type PromotionRecord = {
  message?: string;
  /** "BELOW" puts the message under the image. */
  position?: string;
  attachment?: { attachmentUrl?: string } | null;
  /** Opened by a press on the image. */
  link?: string;
};

type Request = [viewer: { userId: string; screenName: PromotionScreenName }];

export const getAuthPromotionData = call<Request, ApiEnvelope<PromotionRecord>>(
  (viewer) => ({ url: Apis.GetAuthPromotionData(viewer), credentials: true }),
  { unanswered: 'null' },
);

export const getUnAuthPromotionData = call<Request, ApiEnvelope<PromotionRecord>>(
  (viewer) => ({ url: Apis.GetUnAuthPromotionData(viewer), credentials: true }),
  { unanswered: 'null' },
);

/** What a screen shows now, or null. The landing page's visitor is known by the device's id. */
export async function getPromotion(screenName: PromotionScreenName, userId?: string) {
  const isLanding = screenName === 'HOMEPAGE';
  // A browser may refuse the storage that keeps the id.
  const viewer = isLanding ? await getUniqueId().catch(() => '') : userId;
  if (!viewer) return null;
  const reply = await (isLanding ? getUnAuthPromotionData : getAuthPromotionData)({ userId: viewer, screenName });
  // A refusal may hold a text there.
  const [promotion] = readList<PromotionRecord>([reply?.body], (sent) => Object.keys(sent).length > 0, ['attachment']);
  if (!promotion) return null;
  const shown = isLanding && !promotion.message ? { ...promotion, message: 'Special Promotion!' } : promotion;
  return shown.message || shown.attachment?.attachmentUrl ? shown : null;
}

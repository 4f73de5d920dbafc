import { settings } from '@/core/settings';
import { shareLink } from '@/ui/shareLink';

/** Shares the post's page in the web app. */
export const sharePost = (slug: string) =>
  shareLink(`${settings.WEB_APP_BASE_URL}community/details/${encodeURIComponent(slug)}`);

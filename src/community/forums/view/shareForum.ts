import { settings } from '@/core/settings';
import type { Forum } from '@/core/store/forums';
import { shareLink } from '@/ui/shareLink';

/** Shares the forum's page in the web app. */
export const shareForum = ({ slug = '' }: Forum) =>
  shareLink(`${settings.WEB_APP_BASE_URL}forum/details/${encodeURIComponent(slug)}`);

import type { Forum } from '@/core/records/forums';
import { settings } from '@/core/settings';
import { shareLink } from '@/ui/shareLink';

/** Shares the forum's page in the web app. */
export const shareForum = ({ slug = '' }: Forum) =>
  shareLink(`${settings.WEB_APP_BASE_URL}forum/details/${encodeURIComponent(slug)}`);

import { settings } from '@/core/settings';
import type { Post } from '@/core/store/posts';
import { shareLink } from '@/ui/shareLink';

/** Shares the post's page in the web app. */
export const sharePost = ({ slug = '' }: Post) =>
  shareLink(`${settings.WEB_APP_BASE_URL}community/details/${encodeURIComponent(slug)}`);

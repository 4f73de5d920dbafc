import { settings } from '@/core/settings';

/** The address of a post in the web app. */
export const postPage = (slug: string) => `${settings.WEB_APP_BASE_URL}community/details/${encodeURIComponent(slug)}`;

import { settings } from '@/core/settings';
import { actionOfLink } from './links';

export type LinkTarget =
  | { article: string }
  | { post: string }
  | { forum: string }
  | { invitation: { email: string; code: string } }
  | 'news'
  | 'flash cards'
  | 'sign-in'
  | undefined;

const webAppHosts = [settings.WEB_APP_BASE_URL, settings.GROUP_WEB_APP_BASE_URL].map(
  (address) => new URL(address).hostname,
);

/** Everything after the host; a link of the app's own scheme has no host, so there it is the whole path. */
const pathOf = (link: string) => link.replace(/^zentrovia:\/\//, '').replace(/^https?:\/\/[^/]*\/?/, '');

function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

/** What a link from outside asks for. Those that the navigator knows itself are left to it. */
export function targetOfLink(link: string): LinkTarget {
  if (actionOfLink(link)) return undefined;
  const [path = ''] = pathOf(link).split(/[?#]/);
  if (path.includes('details')) {
    const slug = decode(path.replace(/\/$/, '').split('/').at(-1) ?? '');
    if (webAppHosts.includes(slug)) return 'news';
    if (!slug || slug === 'details') return undefined;
    // What "Share" sends of a post, of a forum and of an article.
    if (path.includes('community/details/')) return { post: slug };
    return path.includes('forum/details/') ? { forum: slug } : { article: slug };
  }
  if (link.includes('flash-cards')) return 'flash cards';
  // A plus in an e-mail address is no blank.
  const query = new URLSearchParams(link.split('?')[1]?.split('#')[0]?.replaceAll('+', '%2B'));
  const [type, email, code] = ['type', 'email', 'code'].map((name) => query.get(name));
  if (email && code && !type) return { invitation: { email, code } };
  return type === 'LOGIN' || type === 'OTHERS_LOGIN' ? 'sign-in' : undefined;
}

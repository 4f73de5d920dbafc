import { actionOfLink } from './links';

export type LinkTarget = { article: string } | 'flash cards' | 'sign-in' | undefined;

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
    const slug = decode(path.split('/').at(-1) ?? '');
    return slug && slug !== 'details' ? { article: slug } : undefined;
  }
  if (link.includes('flash-cards')) return 'flash cards';
  const type = new URLSearchParams(link.split('?')[1]?.split('#')[0]).get('type');
  return type === 'LOGIN' || type === 'OTHERS_LOGIN' ? 'sign-in' : undefined;
}

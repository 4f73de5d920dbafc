import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { type InfoMenuEntry, SOLUTIONS_HEADING } from './fetchProfileItems';

const plainHeadings = [SOLUTIONS_HEADING, 'Key Highlights', 'Others'];
const headings = [...plainHeadings, 'Blog', 'Media', 'FAQ', 'WHO CAN USE', 'Case Study', 'Community', 'Learning'];

/** Drawn as a sub-heading; most of them open something all the same. */
export const isHeading = ({ name }: InfoMenuEntry) => headings.includes(name);

/** A heading that opens nothing. A fetched category of the same name has its page. */
export const isPlainHeading = ({ name, path }: InfoMenuEntry) => !path && plainHeadings.includes(name);

/** Where a tap on an entry leads; nowhere yet for an entry without a route. */
export function entryTarget(
  { name, path, webUrl, staticPage }: InfoMenuEntry,
  signedIn: boolean,
): NavigationAction | undefined {
  if (!path) return undefined;
  if (webUrl) return CommonActions.navigate(path, { url: webUrl, title: name, staticPage });
  if (!signedIn && path === 'CommunityLibrary') return CommonActions.navigate('CommunityLibraryUnauth');
  if (!signedIn && path === 'GlobalForum') return CommonActions.navigate('ForumUnauth');
  if (path !== 'Community') return CommonActions.navigate(path, { murmo: false });
  if (!signedIn) return CommonActions.navigate('loginType', { filter: false, header: true });
  // The tabs are built anew, so their first state has to name the screen; the Account tab's own home stays beneath it.
  const community = { screen: path, params: { murmo: false }, initial: false };
  return CommonActions.reset({
    index: 0,
    routes: [{ name: 'HomeBase', params: { screen: 'Account', params: community } }],
  });
}

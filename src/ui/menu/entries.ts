import { CommonActions, type NavigationAction } from '@react-navigation/native';
import type { UserKind } from '@/core/constants';
import type { AccountRoutes } from '@/core/navigation/routes';
import type { GlyphName } from '../icons/AppIcon';

/** One entry of an account menu. */
export type AccountMenuEntry = {
  /** Unique within its list; in a menu it also tells whether the entry is a group. */
  id: number;
  /** Not drawn inside a group. */
  icon?: GlyphName;
  name: string;
  /** None for a group, and for what is still to come. */
  path?: keyof AccountRoutes;
  /** The page that `path` shows. */
  webUrl?: string;
  /** What a group opens to. */
  data?: readonly AccountMenuEntry[];
};

const instituteGroups = [2, 3, 12, 13, 21];
const otherGroups = [2, 3, 9, 10, 11, 21];

export const isGroup = (id: number, userType: UserKind) =>
  (userType === 'INSTITUTE' ? instituteGroups : otherGroups).includes(id);

/** Where a tap on a menu's row leads; nowhere yet for an entry without a route. */
export function rowTarget({ name, path, webUrl }: AccountMenuEntry): NavigationAction | undefined {
  if (!path) return undefined;
  return CommonActions.navigate(path, webUrl ? { url: webUrl, title: name } : { title: name });
}

/** Where a tap on an entry of a group leads. The forum of all schools stands in for a committee that one is not on. */
export function groupEntryTarget(entry: AccountMenuEntry, committeeMember: boolean) {
  if (entry.webUrl) return rowTarget(entry);
  if (entry.path === 'Community') return CommonActions.navigate('CommunityMurmo');
  if (entry.path !== 'GlobalForum') return rowTarget(entry);
  return committeeMember
    ? CommonActions.navigate('ForumSummary')
    : CommonActions.navigate('GlobalForum', { murmo: true });
}

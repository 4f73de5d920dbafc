import type { Post } from '@/core/records/posts';
import type { MenuAction } from '@/ui/popover/PopoverMenu';
import type { PostActions } from '../actions/types';
import { isPublished } from '../isPublished';

type MenuPlace = {
  murmo?: boolean;
  /** Opened from a list of posts that wait for approval. */
  forApproval?: boolean;
};

/** What may be done with a post, in the order of its menu. */
export function postMenu(post: Post, actions: PostActions, { murmo, forApproval }: MenuPlace): MenuAction[] {
  const forMagazine = murmo && post.applicableForSaveMagazine;
  const entries: (MenuAction | false | undefined)[] = [
    forApproval && { label: 'Accept', icon: 'Logo-Tick', ruled: true, onPress: () => actions.accept(post) },
    forApproval && { label: 'Decline', icon: 'Close_Bold', ruled: true, onPress: () => actions.decline(post) },
    post.canEdit && { label: 'Edit', icon: 'Edit', ruled: true, onPress: () => actions.edit(post) },
    post.canDelete && { label: 'Delete', icon: 'Delet_Stroke', ruled: true, onPress: () => actions.remove(post) },
    post.canReport && { label: 'Report', icon: 'Report', ruled: true, onPress: () => actions.report(post) },
    isPublished(post) && {
      ...(post.featuredPost
        ? { label: 'Unsave', icon: 'Saved-Item_Fill' }
        : { label: 'Save', icon: 'Saved-Item_Stroke' }),
      ruled: forMagazine,
      onPress: () => actions.save(post),
    },
    forMagazine && {
      ...(post.saveMagazineEntity
        ? { label: 'Unsave For Magazine', icon: 'Unsave' }
        : { label: 'Save For Magazine', icon: 'Save' }),
      onPress: () => actions.saveForMagazine(post),
    },
  ];
  return entries.filter((entry) => entry !== undefined && entry !== false);
}

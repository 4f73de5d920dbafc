import type { Post } from '@/core/records/posts';

/** What the menu of a post can start. Each asks, opens its dialog or sends at once, and tells a failure itself. */
export type PostActions = {
  edit: (post: Post) => void;
  remove: (post: Post) => void;
  report: (post: Post) => void;
  /** Saves it, or takes it out of the saved ones. */
  save: (post: Post) => void;
  saveForMagazine: (post: Post) => void;
  /** Publishes a pending post. */
  accept: (post: Post) => void;
  decline: (post: Post) => void;
};

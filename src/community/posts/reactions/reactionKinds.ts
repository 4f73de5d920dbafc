import type { ReactionKind } from '@/core/records/posts';

/** In the order of the picker, with what screen readers say. */
export const reactionNames: Readonly<Record<ReactionKind, string>> = {
  LIKE: 'Like',
  CELEBRATE: 'Celebrate',
  LOVE: 'Love',
  SUPPORT: 'Support',
  INSIGHTFUL: 'Insightful',
  SAD: 'Sad',
};

export const reactionKinds = Object.keys(reactionNames) as ReactionKind[];

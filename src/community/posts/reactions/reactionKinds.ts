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

export type ReactionTab = 'ALL' | ReactionKind;

/** In the order of the tabs over those who have reacted. */
export const tabNames: Readonly<Record<ReactionTab, string>> = {
  ALL: 'All',
  LIKE: reactionNames.LIKE,
  CELEBRATE: reactionNames.CELEBRATE,
  LOVE: reactionNames.LOVE,
  INSIGHTFUL: reactionNames.INSIGHTFUL,
  SUPPORT: reactionNames.SUPPORT,
  SAD: reactionNames.SAD,
};

export const reactionTabs = Object.keys(tabNames) as ReactionTab[];

import { type KindCount, type MediaKind, mediaKinds } from '../../posts/mediaKinds';

/** The counts of one type may come in several rows. */
export const countOf = (kind: MediaKind, rows: readonly KindCount[]) =>
  rows.filter(({ type }) => type === mediaKinds[kind].counted).reduce((sum, { postCount = 0 }) => sum + postCount, 0);

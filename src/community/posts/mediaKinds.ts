/** The kinds of post by the names of their tabs: how a feed is asked for them, and under which type they are counted. */
export const mediaKinds = {
  Images: { newsFeedType: 'PHOTOS', counted: 'IMAGE' },
  Posts: { newsFeedType: 'QUOTE', counted: 'QUOTE' },
  Videos: { newsFeedType: 'VIDEOS', counted: 'VIDEO' },
  Articles: { newsFeedType: 'ARTICLES', counted: 'COVER_IMAGE' },
  Documents: { newsFeedType: 'DOCUMENTS', counted: 'PDF' },
} as const;

export type MediaKind = keyof typeof mediaKinds;

export const mediaKindNames = Object.keys(mediaKinds) as MediaKind[];

/** How many entries of one type there are. */
export type KindCount = { type: string; postCount?: number };

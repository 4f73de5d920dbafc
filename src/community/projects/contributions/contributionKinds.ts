/** Posts of one type. */
export type PostCountRow = { type: string; postCount?: number };

/** What is asked for while a kind is chosen, and under which type its posts are counted. */
export const contributionKinds = {
  Images: { newsFeedType: 'PHOTOS', counted: 'IMAGE' },
  Posts: { newsFeedType: 'QUOTE', counted: 'QUOTE' },
  Videos: { newsFeedType: 'VIDEOS', counted: 'VIDEO' },
  Articles: { newsFeedType: 'ARTICLES', counted: 'COVER_IMAGE' },
  Documents: { newsFeedType: 'DOCUMENTS', counted: 'PDF' },
} as const;

export type ContributionKind = keyof typeof contributionKinds;

export const kindNames = Object.keys(contributionKinds) as ContributionKind[];

/** The counts of one type may come in several rows. */
export const countOf = (kind: ContributionKind, rows: readonly PostCountRow[]) =>
  rows
    .filter(({ type }) => type === contributionKinds[kind].counted)
    .reduce((sum, { postCount = 0 }) => sum + postCount, 0);

import { type KindCount, mediaKinds } from '../posts/mediaKinds';

/** What is asked for while a tab is open, and under which name its entries are counted. */
export const libraryTabs = {
  Images: mediaKinds.Images,
  Videos: mediaKinds.Videos,
  Documents: mediaKinds.Documents,
  Articles: mediaKinds.Articles,
  // Their entries come from elsewhere: meanwhile the documents are fetched ahead.
  Forum: { newsFeedType: 'DOCUMENTS', counted: 'FORUM' },
  Project: { newsFeedType: 'DOCUMENTS', counted: 'PROJECT' },
} as const;

export type LibraryTab = keyof typeof libraryTabs;

export const tabNames = Object.keys(libraryTabs) as LibraryTab[];

/** How many entries a tab has. Images are counted in several rows, of everything else the first row counts. */
function getCountForCategory(tab: LibraryTab, counts: readonly KindCount[]) {
  const rows = counts.filter(({ type }) => type === libraryTabs[tab].counted);
  return (tab === 'Images' ? rows : rows.slice(0, 1)).reduce((sum, { postCount = 0 }) => sum + postCount, 0);
}

export function tabLabel(tab: LibraryTab, counts: readonly KindCount[]) {
  const count = getCountForCategory(tab, counts);
  return count ? `${tab} (${count})` : tab;
}

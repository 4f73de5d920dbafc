/** The kinds of post that wait for approval, each with the key that the backend knows it by. */
export const mediaTabs = {
  Images: 'PHOTOS',
  Posts: 'QUOTE',
  Videos: 'VIDEOS',
  Articles: 'ARTICLES',
  Documents: 'DOCUMENTS',
} as const;

export type MediaTab = keyof typeof mediaTabs;

export const mediaTabNames = Object.keys(mediaTabs) as MediaTab[];

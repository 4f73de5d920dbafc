/*
 * Turns pictures, films, documents and articles into the fields of a post that carry them. The
 * results are attachments or partial posts, to be spread over a post that already has its plain
 * fields. Attachment ids grow out of the post's id, so they differ between posts as long as those
 * ids do.
 */
import { articleParagraphs, documents } from '../data/community/media';
import type { Written } from '../data/community/written';
import { at } from './lists';
import type { Post, PostAttachment } from './records';

const FILM = '/images/community/boat-race.mp4';
const FILM_STILL = '/images/community/boat-race.webp';

/** Pictures by their names under /images. */
export const attachPictures = (id: string, names: string[], attachmentType = 'IMAGE'): PostAttachment[] =>
  names.map((name, place) => ({
    id: `${id}-file-${place + 1}`,
    attachmentUrl: `/images/${name}.webp`,
    attachmentType,
  }));

export const attachFilm = (id: string): Partial<Post> => ({
  attachmentType: 'VIDEO',
  attachmentIds: [{ id: `${id}-file`, attachmentUrl: FILM, attachmentType: 'VIDEO', title: 'boat-race.mp4' }],
  thumbnail: FILM_STILL,
});

/** As older posts have it. */
export const olderFilm: Partial<Post> = { postType: 'video', video: FILM, thumbnail: FILM_STILL };

export function attachDocument(
  id: string,
  { file, title, pages }: Pick<(typeof documents)[number], 'file' | 'title' | 'pages'>,
): PostAttachment {
  // Page images count from 1: two pages give -1.webp and -2.webp.
  const address = `/images/community/documents/${file}`;
  return {
    id: `${id}-file`,
    attachmentUrl: `${address}.pdf`,
    attachmentType: 'PDF',
    title,
    relatedImages: Array.from({ length: pages }, (_, page) => `${address}-${page + 1}.webp`),
    pdfDownloadableImage: `${address}.pdf`,
  };
}

/** Its own words first, then what follows in most articles. */
export const writeArticle = (headline: string, text: string, index: number): Partial<Post> => ({
  postType: 'ARTICLE',
  title: headline,
  description: [`<p>${text}</p>`, at(articleParagraphs, index), at(articleParagraphs, index + 2)].join(''),
});

/** What somebody has written, as the fields of a post. */
export function contentsOf(id: string, { text, pictures = [], film, headline, document }: Written): Partial<Post> {
  const names = pictures.map((name) => `community/${name}`);
  // The first match wins: headline, film, document, then pictures. A headline's pictures become
  // covers, and text.length merely picks the closing paragraphs, so the same text gets the same
  // ones each time.
  if (headline) {
    return { ...writeArticle(headline, text, text.length), attachmentIds: attachPictures(id, names, 'COVER_IMAGE') };
  }
  if (film) return attachFilm(id);
  if (document) {
    // The page count comes from the known document with the same file; without one it is 0 and
    // relatedImages stays empty.
    const pages = documents.find(({ file }) => file === document.file)?.pages ?? 0;
    return { attachmentType: 'PDF', attachmentIds: [attachDocument(id, { ...document, pages })] };
  }
  return pictures.length > 0 ? { attachmentType: 'IMAGE', attachmentIds: attachPictures(id, names) } : {};
}

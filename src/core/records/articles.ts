import { isRecord, readPlainList } from '@/core/api/contents';

/** An article as the recommendation service sends it. */
export type NewsArticle = {
  _id?: string;
  /** What lists of saved articles call the id. */
  articleId?: string;
  header?: string;
  summary?: string;
  /** In capitals. */
  category?: string;
  subCategory?: string;
  imageUrl?: string;
  /** The publisher's name. */
  name?: string;
  /** The address of the publisher's logo. */
  publicationUrl?: string;
  /** The article on the publisher's own site. */
  newsUrl?: string;
  /** The article's path in the web app. */
  slug?: string;
  /** Epoch milliseconds, at times as text. */
  createTime?: number | string;
  /** Whether the reader for whom the list was made has saved it. */
  isSaved?: boolean;
  /** The address of its audio clip. */
  s3url?: string;
};

/** Saved articles come with their id under another name. */
export const articleId = ({ _id, articleId }: NewsArticle) => _id ?? articleId;

export const readArticles = (contents: unknown) => readPlainList<NewsArticle>(contents, articleId);

export type Publication = {
  title: string;
  /** Of the logo, where there is one. */
  imageUrl?: string | null;
  /** True when the reader chose the publisher in the filter. */
  userPublication?: boolean;
};

export const readPublications = (contents: unknown) => readPlainList<Publication>(contents, ({ title }) => title);

/** The titles of all categories in the order of display; true for those that the reader has chosen. */
export type CategorySelectionMap = Record<string, boolean>;

export function readCategories(contents: unknown): CategorySelectionMap {
  if (!isRecord(contents)) throw new Error('No categories');
  return Object.fromEntries(Object.entries(contents).map(([title, chosen]) => [title, chosen === true]));
}

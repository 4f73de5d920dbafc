/*
 * Shapes the replies of the news routes: one record around the data, pages cut from lists, and
 * articles marked as saved or not.
 */
import type { Context } from 'hono';
import { refuse } from '../replies';
import type { Article } from './articles';
import type { Reader } from './readers';

/** The recommendation service's reply record. */
export const answer = (context: Context, data?: unknown, more?: object) => context.json({ status: 200, data, ...more });

/** The page that is asked for; everything when none is. */
export function paged<T>(context: Context, list: T[]) {
  const size = wholeNumber(context, 'size') ?? list.length;
  // Page 2 of size 10 starts at 20. A page past the end is empty, not an error.
  const start = (wholeNumber(context, 'page') ?? 0) * size;
  return list.slice(start, start + size);
}

function wholeNumber(context: Context, name: string) {
  const value = context.req.query(name);
  if (value === undefined) return undefined;
  // Digits alone pass, so "-1", "1.5" and an empty value are refused.
  return /^\d+$/.test(value) ? Number(value) : refuse(400, `${name} is not a number`);
}

export const marked = ({ saves }: Reader, articles: Article[]) =>
  articles.map((article) => ({ ...article, isSaved: saves.includes(article._id) }));

import { articleId, type NewsArticle } from '@/core/records/articles';

/**
 * The deck that an article begins and a list goes on with, each article once.
 * A deck on show keeps its order, so that nothing moves under the reader: what is new comes last.
 */
export function extendDeck(deck: readonly NewsArticle[], first: NewsArticle, list: readonly NewsArticle[]) {
  const goesOn = deck[0] !== undefined && articleId(deck[0]) === articleId(first);
  const start = goesOn ? deck : [first];
  const articles = new Map(start.map((article) => [articleId(article), article]));
  for (const article of list) if (!articles.has(articleId(article))) articles.set(articleId(article), article);
  return articles.size === start.length ? start : [...articles.values()];
}

/*
 * Keeps what each reader has read, saved, searched and chosen, in memory and by user id. Other
 * modules get a reader through the function that createReaders returns and change that object
 * directly, so nothing has to be written back.
 */
import { publishers } from '../data/news/publishers';
import type { Article } from './articles';

export type Reader = ReturnType<typeof newReader>;
export type FindReader = ReturnType<typeof createReaders>;

/** All lists of a reader's doings are newest first. */
const newReader = (reads: string[] = [], saves: string[] = []) => ({
  reads,
  saves,
  quizCards: new Set<string>(),
  searches: [] as string[],
  reports: [] as object[],
  /** The chosen titles; without any, nothing is narrowed. */
  filters: { category: [] as string[], trending: [] as string[], publication: [] as string[], quiz: [] as string[] },
  listens: false,
  knowsDecks: false,
});

/** They have been here before. */
const regulars = ['user-helena', 'user-riverbend', 'user-mira'];

/**
 * A client that puts a missing id into a query string sends the words "null" or "undefined".
 */
export const isVisitor = (userId?: string) => !userId || userId === 'null' || userId === 'undefined';

export function createReaders(articles: Article[]) {
  const ids = articles.map(({ _id }) => _id);
  const known = new Map(
    regulars.map((userId, index) => {
      // For the first regular this keeps places 2, 9, 16 and so on, and the slice then drops two,
      // leaving up to eight from 16 to 65.
      const reads = ids.filter((_, place) => place % 7 === index + 2).slice(2, 10);
      const favourite = articles.filter(({ name }) => name === publishers[index]?.title).map(({ _id }) => _id);
      return [userId, newReader(reads, [...favourite.slice(3, 5), ...reads.slice(-1)])];
    }),
  );

  /** What a visitor does is forgotten at once. */
  return (userId?: string) => {
    if (!userId || isVisitor(userId)) return newReader();
    // The new reader is stored at once, so later calls return the same object with its changes.
    const reader = known.get(userId) ?? newReader();
    known.set(userId, reader);
    return reader;
  };
}

/**
 * Returns a new list without repeats: putting "b" first in a, b, c gives b, a, c.
 */
export const putFirst = (entry: string, list: string[]) => [entry, ...list.filter((other) => other !== entry)];

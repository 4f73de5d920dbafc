/*
 * Creates the articles and the readers once and hands them to the groups of routes. As all share
 * the same findReader, a filter set through one group takes effect in another. The articles come
 * first because the readers are created from them.
 */
import type { Hono } from 'hono';
import type { People } from '../people';
import { createArticles } from './articles';
import { addDecks } from './decks';
import { addFilters } from './filters';
import { addLists } from './lists';
import { addQuiz } from './quiz';
import { createReaders } from './readers';
import { addReading } from './reading';
import { addSearch } from './search';

/** The recommendation service: open to visitors, and with reply records of its own. */
export function addNews(app: Hono, people: People) {
  // The times of the articles are counted back from this moment and do not move on while the
  // backend runs.
  const articles = createArticles(Date.now());
  const findReader = createReaders(articles);
  addLists(app, articles, findReader);
  addFilters(app, findReader);
  addSearch(app, articles, findReader);
  addReading(app, articles, findReader);
  addDecks(app, articles, findReader);
  addQuiz(app, articles, findReader, people);
  return { articles, findReader };
}

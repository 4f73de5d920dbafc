/*
 * Searches the articles by word beginnings, suggests topics and keeps the reader's recent
 * searches. The searchable text and the topics are built once, when the routes are added, so later
 * changes to the articles would not show up in them. Results are ranked first and cut into pages
 * afterwards.
 */
import type { Hono } from 'hono';
import { stories } from '../data/news';
import { publishers } from '../data/news/publishers';
import { refuse } from '../replies';
import { readFields, required } from '../requests';
import type { Article } from './articles';
import { type FindReader, putFirst } from './readers';
import { answer, marked, paged } from './replies';

/** Lower-case words with one space before each, so that " ot" is found in " the otter" but not in " robot". */
function asWords(text: string) {
  // Punctuation splits words but & does not, so "R&D" stays one word, "r&d". Without a match the
  // result is a single space.
  const words = text.toLowerCase().match(/[\p{L}\p{N}&]+/gu) ?? [];
  return ` ${words.join(' ')}`;
}

export function addSearch(app: Hono, articles: Article[], findReader: FindReader) {
  const index = articles.map((article) => {
    const { header, summary, name, category, subCategory, tags } = article;
    return {
      article,
      title: asWords(header),
      text: asWords([header, summary, name, category, subCategory, ...tags].join(' ')),
    };
  });
  const topics = new Set([
    ...Object.keys(stories),
    ...articles.flatMap(({ tags }) => tags),
    ...publishers.map(({ title }) => title),
  ]);

  app.get('/recommend/recommended/search/', (context) => {
    // Each word keeps its leading space, so it matches just at the start of a word in the index.
    // Every word has to occur, in whatever order.
    const words = asWords(required(context.req.query('description'), 'description')).match(/ [^ ]+/g) ?? [];
    // A description of nothing but punctuation gives no words. Without the length check, every()
    // would be true for the empty list and each article would be found.
    const found = index.filter(({ text }) => words.length > 0 && words.every((word) => text.includes(word)));
    const inTitle = found.filter(({ title }) => words.every((word) => title.includes(word)));
    // A Set keeps the place of the first insertion, so title matches lead and do not appear again
    // among the rest.
    const best = [...new Set([...inTitle, ...found])].map(({ article }) => article);
    return answer(context, marked(findReader(context.req.query('userId')), paged(context, best)));
  });

  app.get('/recommend/recommended/suggested-tag/', (context) => {
    const text = required(context.req.query('description'), 'description').trim().toLowerCase();
    const found = [...topics].filter((topic) => topic.toLowerCase().includes(text));
    const place = (topic: string) => topic.toLowerCase().indexOf(text);
    // The earlier the text occurs, the better: for "art", "Art" (0) comes before "Smart" (2). Ties
    // go by alphabet.
    const best = found.sort((one, other) => place(one) - place(other) || one.localeCompare(other));
    // What else their articles are about.
    const related = articles.flatMap(({ tags }) => (tags.some((tag) => best.includes(tag)) ? tags : []));
    // Matching topics come before the related tags, and a tag that is in both lists keeps its
    // earlier place.
    return answer(context, paged(context, [...new Set([...best, ...related])]));
  });

  app.get('/recommend/users/recent-search-list', (context) =>
    answer(context, findReader(context.req.query('userId')).searches),
  );

  app.post('/recommend/users/recent-search/', async (context) => {
    const { userId, token, type } = await readFields(context);
    const reader = findReader(userId);
    if (type === 'CLEAR_ALL') reader.searches = [];
    else if (type === 'SINGLE') reader.searches = reader.searches.filter((each) => each !== required(token, 'token'));
    else if (type === undefined) reader.searches = putFirst(required(token, 'token'), reader.searches);
    else refuse(400, 'No such type');
    return answer(context, 'Successful');
  });
}

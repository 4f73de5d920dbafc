/*
 * Lets readers choose the categories and publishers of their news, and tells them what they have
 * chosen. The choices live on the reader that findReader returns, which is where the news lists
 * read them. Both routes that take titles check the reader and then the titles before they store
 * anything, so a refused request leaves the earlier choice in place.
 */
import type { Context, Hono } from 'hono';
import { stories } from '../data/news';
import { publishers } from '../data/news/publishers';
import { refuse } from '../replies';
import { readFields, readRecord, required } from '../requests';
import { type FindReader, isVisitor, type Reader } from './readers';
import { answer } from './replies';

type Kind = keyof Reader['filters'];

const categories = Object.keys(stories);
const publisherTitles = publishers.map(({ title }) => title);

export function addFilters(app: Hono, findReader: FindReader) {
  // Each address shows one of the reader's filters; the loop below gives all three the same
  // handler.
  const selections: Record<string, Kind> = {
    'news-category': 'category',
    'trending-category': 'trending',
    'quiz-category-list': 'quiz',
  };
  for (const [name, kind] of Object.entries(selections)) {
    app.get(`/recommend/recommended/${name}/`, (context) => {
      const chosen = findReader(context.req.query('userId')).filters[kind];
      // Every category is listed: with Science chosen, Science is true and World false.
      return answer(context, Object.fromEntries(categories.map((title) => [title, chosen.includes(title)])));
    });
  }

  app.get('/recommend/recommended/publication-category/', (context) => {
    const { userId, eventType } = context.req.query();
    const chosen = findReader(userId).filters.publication;
    if (eventType !== 'PUBLISHER' && eventType !== 'FILTER') refuse(400, 'eventType is neither PUBLISHER nor FILTER');
    // For PUBLISHER the spread adds nothing; for FILTER each title also tells whether it is
    // chosen.
    return answer(
      context,
      publishers.map(({ title, imageUrl }) => ({
        title,
        imageUrl,
        ...(eventType === 'FILTER' && { userPublication: chosen.includes(title) }),
      })),
    );
  });

  // The name of the field that was sent decides both which filter changes and which titles it may
  // hold.
  const lists: Record<string, { kind: Kind; known: string[] }> = {
    categoryFilter: { kind: 'category', known: categories },
    trendingFilter: { kind: 'trending', known: categories },
    publicationFilter: { kind: 'publication', known: publisherTitles },
  };
  app.post('/recommend/users/apply-filter/', async (context) => {
    const { reader, sent } = await readChoice(context, findReader);
    // Without a known field, name is undefined; with two, another is set. Both cases are refused,
    // and a field counts even if its value is null.
    const [name, another] = Object.keys(lists).filter((each) => each in sent);
    const list = name && !another ? lists[name] : undefined;
    if (!name || !list) refuse(400, 'One filter at a time');
    // The new titles replace the old ones and are not added to them.
    reader.filters[list.kind] = titlesAmong(list.known, sent[name]);
    return answer(context, 'Successful');
  });

  app.post('/recommend/users/category-filter', async (context) => {
    const { reader, sent } = await readChoice(context, findReader);
    reader.filters.quiz = titlesAmong(categories, sent.categoryList);
    return answer(context, 'Successful');
  });

  app.get('/recommend/recommended/user-initialize-quiz-category/', (context) => {
    // Empties the choice of quiz categories, which titlesAmong would refuse as a list.
    findReader(required(context.req.query('userId'), 'userId')).filters.quiz = [];
    return answer(context, 'Successful');
  });

  /** Sent at each sign-in; a new reader's filters are empty anyway. */
  app.post('/recommend/recommended/user-initialize-filter/', async (context) => {
    required((await readFields(context)).emailId, 'emailId');
    return answer(context, 'Successful');
  });
}

async function readChoice(context: Context, findReader: FindReader) {
  const sent = await readRecord(context);
  // The body is untyped, so a number becomes text here, and null is treated like a missing id.
  const userId = String(sent.userId ?? '');
  if (isVisitor(userId)) refuse(400, 'userId is missing');
  return { reader: findReader(userId), sent };
}

function titlesAmong(known: string[], sent: unknown): string[] {
  // The list is taken whole or not at all. Titles must match exactly, so "art" does not pass for
  // "Art", and every() alone would accept an empty list.
  const valid = Array.isArray(sent) && sent.length > 0 && sent.every((title) => known.includes(title));
  return valid ? sent : refuse(400, 'Choose at least one of the titles on offer');
}

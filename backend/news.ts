/*
 * Answers three news requests from the seeded articles and keeps nothing between calls.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { articles } from './data/news';
import { readFields, required } from './requests';

/** The recommendation service: open to visitors, and with reply records of its own. */
export function addNews(app: Hono) {
  app.get('/recommend/recommended/get-category-wise-news/', (context) => {
    const category = required(context.req.query('category'), 'category');
    const publishers = context.req.query('publishers');
    // A missing list, or the word undefined or null in its place, means every publisher: chosen is
    // then null and the filter below falls back to true.
    const chosen = !publishers || /^(undefined|null)$/.test(publishers) ? null : publishers.split(',');
    const data = articles.filter((each) => each.category === category && (chosen?.includes(each.name) ?? true));
    return context.json({ status: 200, data: { data } });
  });

  app.post('/recommend/recommended/user-initialize-filter/', async (context) => {
    // The address has to be there but is not stored.
    required((await readFields(context)).emailId, 'emailId');
    return context.json({ status: 200, data: 'Successful' });
  });

  app.get('/recommend/users/userwise-quiz', (context) => {
    required(context.req.query('userId'), 'userId');
    const sessionId = context.req.query('sessionId');
    // A session id that was sent comes back unchanged; without one, or with the word null, a new
    // one is made. A missing date is refused before any reply goes out.
    return context.json({
      data: articles.map((each) => ({ ...each, view: false })),
      min_question: 3,
      session_id: sessionId && sessionId !== 'null' ? sessionId : randomUUID(),
      setnumber: 1,
      time_frame: 180,
      date: Number(required(context.req.query('date'), 'date')),
    });
  });
}

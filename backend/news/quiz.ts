import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { refuse } from '../replies';
import { readFields, readRecord, required } from '../requests';
import type { Article } from './articles';
import { inCategories, topTenWithAudio } from './lists';
import type { FindReader } from './readers';
import { answer, marked, paged } from './replies';

const DAY = 24 * 60 * 60 * 1000;

export function addQuiz(app: Hono, articles: Article[], findReader: FindReader) {
  app.get('/recommend/users/userwise-quiz', (context) => {
    const { userId, date, sessionId } = context.req.query();
    const reader = findReader(required(userId, 'userId'));
    const cards = topTenWithAudio(inCategories(articles, reader.filters.quiz));
    const data = marked(reader, paged(context, cards)).map((card) => ({
      ...card,
      view: reader.quizCards.has(card._id),
    }));
    return answer(context, data, {
      min_question: 3,
      session_id: sessionId && sessionId !== 'null' ? sessionId : randomUUID(),
      setnumber: 1,
      time_frame: 180,
      date: Number(required(date, 'date')),
    });
  });

  app.get('/recommend/users/quiz-eligibilty', (context) => {
    const age = Date.now() - Number(required(context.req.query('date'), 'date'));
    return answer(context, undefined, { is_eligible: age < DAY });
  });

  /** Nobody has to choose categories first: without a choice, the quiz draws on all of them. */
  app.post('/recommend/users/quiz-customization-user-status', async (context) => {
    required((await readFields(context)).userId, 'userId');
    return answer(context, false);
  });

  app.get('/recommend/recommended/check-audio-eligibilty/', (context) =>
    answer(context, findReader(context.req.query('userId')).listens),
  );

  app.post('/recommend/recommended/audio-update/', async (context) => {
    const { userId, status } = await readRecord(context);
    const reader = findReader(required(String(userId ?? ''), 'userId'));
    reader.listens = typeof status === 'boolean' ? status : refuse(400, 'status is neither true nor false');
    return answer(context, 'Successful');
  });
}

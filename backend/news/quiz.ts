/*
 * Runs a reader's quiz from the cards to read, through the questions and the marking, to the
 * review. The routes share a map of sessions that lives in memory: loading the cards creates a
 * session, starting fills in its questions, and submitting stores the answers, which closes it.
 * Starting and submitting refuse a session that has answers, while the review refuses one that has
 * none. How many quizzes a reader has finished decides which articles come next.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { People } from '../people';
import { refuse } from '../replies';
import { readFields, readRecord, required } from '../requests';
import type { Article } from './articles';
import { inCategories } from './lists';
import { type Question, questionAbout } from './questions';
import type { FindReader, Reader } from './readers';
import { answer, marked, paged } from './replies';

const DAY = 24 * 60 * 60 * 1000;
const CARDS = 10;
const QUESTIONS = 3;
const COINS = 5;

type Session = {
  reader: Reader;
  /** Each finished quiz of a reader is followed by one about the next articles. */
  setnumber: number;
  /**
   * Empty until the quiz is started. Starting again before the submission replaces them, so
   * answers are checked against the latest set.
   */
  questions: Question[];
  /** Once it is submitted, by question. */
  answers?: Map<string, string>;
};

/**
 * With three questions the possible results are 0, 33, 67 and 100, so two right answers earn the
 * middle message.
 */
const praise = (percentage: number) => {
  if (percentage === 100) return 'Brilliant! Nothing escapes you.';
  if (percentage >= 50) return 'Well done! You have read with care.';
  return 'Good try! Have another look at the articles.';
};

export function addQuiz(app: Hono, articles: Article[], findReader: FindReader, people: People) {
  const sessions = new Map<string, Session>();
  const findSession = (id: unknown) =>
    sessions.get(required(String(id ?? ''), 'sessionId')) ?? refuse(404, 'No such quiz');

  app.get('/recommend/users/userwise-quiz', (context) => {
    const { userId, date, sessionId } = context.req.query();
    const reader = findReader(required(userId, 'userId'));
    // An id that is not in the map also counts as running, because it has no answers there. The id
    // of a submitted quiz does not, so that loading with it begins a new one.
    const isRunning = sessionId && sessionId !== 'null' && !sessions.get(sessionId)?.answers;
    const id = isRunning ? sessionId : randomUUID();
    // Readers are compared by identity, which works because findReader returns the same object for
    // a known user. A visitor gets a new object each time and so stays at set 1.
    const finished = [...sessions.values()].filter((session) => session.reader === reader && session.answers);
    // One from before a restart goes on under its id.
    const session = sessions.get(id) ?? { reader, setnumber: finished.length + 1, questions: [] };
    sessions.set(id, session);

    // Articles without an s3url are left out before the sets are counted, so the offset below
    // refers to the filtered list.
    const heard = inCategories(articles, reader.filters.quiz).filter(({ s3url }) => s3url);
    // Sets follow each other and wrap around. With 25 articles, set 3 starts at 20 and takes 20 to
    // 24 and then 0 to 4, and set 4 starts at 30 % 25 = 5. With no articles the remainder is NaN,
    // which slice reads as 0, and the list stays empty.
    const start = ((session.setnumber - 1) * CARDS) % heard.length;
    const cards = [...heard.slice(start), ...heard.slice(0, start)].slice(0, CARDS);
    const data = marked(reader, paged(context, cards)).map((card) => ({
      ...card,
      view: reader.quizCards.has(card._id),
    }));
    return answer(context, data, {
      min_question: QUESTIONS,
      session_id: id,
      setnumber: session.setnumber,
      time_frame: 180,
      date: Number(required(date, 'date')),
    });
  });

  /** The questions are about some of the chosen articles, in any order. */
  app.post('/recommend/users/start-quiz', async (context) => {
    const { articleIds, sessionId, userId } = await readRecord(context);
    required(String(userId ?? ''), 'userId');
    const session = findSession(sessionId);
    if (session.answers) refuse(409, 'This quiz is over');
    // Filtering the articles, not the sent ids, drops unknown ids and keeps an id sent twice from
    // counting twice. Anything but an array chooses nothing and is refused below.
    const chosen = articles.filter(({ _id }) => Array.isArray(articleIds) && articleIds.includes(_id));
    if (chosen.length < QUESTIONS) refuse(400, `Choose at least ${QUESTIONS} articles`);
    // Each article gets its random place once, before sorting, so the comparisons stay consistent.
    // A random comparator would not give an even shuffle.
    session.questions = chosen
      .map((article) => ({ article, place: Math.random() }))
      .sort((one, other) => one.place - other.place)
      .slice(0, QUESTIONS)
      .map(({ article }) => questionAbout(article));
    return answer(context, session.questions);
  });

  app.post('/recommend/users/quiz-submission', async (context) => {
    const { sessionId, userAttamptedQuizData: sent, userId } = await readRecord(context);
    required(String(userId ?? ''), 'userId');
    const session = findSession(sessionId);
    if (session.answers) refuse(409, 'This quiz has been submitted before');
    if (!Array.isArray(sent) || sent.length === 0) refuse(400, 'There are no answers');
    // Repeated ids collapse into one entry here, so three answers for two questions give
    // asked.length 2 against sent.length 3 and are refused.
    const picks = new Map(sent.map(({ _id, userSelectAnswer }) => [_id, userSelectAnswer]));
    const asked = session.questions.filter(({ _id }) => picks.has(_id));
    // The empty string stands for a skipped question. An entry without userSelectAnswer yields
    // undefined, which is no option, and does not fit.
    const fits = asked.every(({ _id, options }) => ['', ...options].includes(picks.get(_id)));
    if (asked.length !== sent.length || !fits) refuse(400, 'The answers do not fit the questions');
    // Nothing is awaited between the check for earlier answers and this line, so two submissions
    // at the same time cannot both be paid.
    session.answers = picks;

    const correctAnswer = asked.filter((question) => picks.get(question._id) === question.answer).length;
    const skipped = asked.filter(({ _id }) => picks.get(_id) === '').length;
    people.addCoins(String(userId), correctAnswer * COINS);
    // The divisor is at least 1: an empty submission was refused, and asked is as long as sent.
    const percentage = Math.round((100 * correctAnswer) / asked.length);
    return answer(context, {
      percentage,
      message: praise(percentage),
      total_question: asked.length,
      correctAnswer,
      incorrectAnswer: asked.length - correctAnswer - skipped,
      skipped,
      coins: correctAnswer * COINS,
      coinExpire: 90,
    });
  });

  app.get('/recommend/users/review', (context) => {
    const { answers, questions } = findSession(context.req.query('sessionId'));
    if (!answers) refuse(409, 'This quiz has not been submitted yet');
    // A submission may cover fewer questions than were asked, and the review then shows just
    // those.
    const asked = questions.filter(({ _id }) => answers.has(_id));
    return answer(
      context,
      asked.map(({ _id, ...question }) => ({ ...question, userAnswer: answers.get(_id) })),
    );
  });

  app.get('/recommend/users/quiz-eligibilty', (context) => {
    // A date in the future gives a negative age and is eligible, while one that is not a number
    // gives NaN, which fails the comparison.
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

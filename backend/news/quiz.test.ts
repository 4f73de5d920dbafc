/*
 * Checks the questions built from the articles, then plays one quiz over HTTP: load, start,
 * submit, review and load again. The second test is one sequence, because the session id, the
 * chosen articles and the stored picks of earlier requests decide what later ones return.
 */
import { openBackend } from '../community/openBackend';
import { createArticles } from './articles';
import { type Question, questionAbout } from './questions';

test('every article has a question with one right answer among four', () => {
  const questions = createArticles(0).map(questionAbout);
  // Four distinct options rule out a wrong answer equal to the right one, and the pattern catches
  // a placeholder in braces or a missing value that got into the text.
  const isSound = ({ question, options, answer }: Question) =>
    new Set(options).size === 4 && options.includes(answer) && !/[{}]|undefined/.test(question + options);
  // Comparing the unsound questions with an empty list makes a failure print them.
  expect(questions.filter((question) => !isSound(question))).toEqual([]);
});

test('a quiz is marked once, by what the articles say, and the next has other articles', async () => {
  const { app, ask } = openBackend();
  const get = async (path: string) => (await app.request(`/recommend/users/${path}`)).json();
  const post = async (path: string, body: object) => {
    const headers = { 'Content-Type': 'application/json' };
    const request = { method: 'POST', headers, body: JSON.stringify({ userId: 'user-noor', ...body }) };
    return (await app.request(`/recommend/users/${path}`, request)).json();
  };
  // A null id goes out as the text "null", which the route takes as no session.
  const load = (sessionId: string | null) =>
    get(`userwise-quiz?userId=user-noor&date=1&page=0&size=30&sessionId=${sessionId}`);

  const quiz = await load(null);
  const sessionId = quiz.session_id;
  const articleIds = quiz.data.map(({ _id }: { _id: string }) => _id);
  // Two articles are one too few, and the refused start leaves the session open for the proper one
  // below.
  expect(await post('start-quiz', { sessionId, articleIds: articleIds.slice(0, 2) })).toMatchObject({
    statusCode: 400,
  });
  const questions: Question[] = (await post('start-quiz', { sessionId, articleIds })).data;

  const [right, wrong, skipped] = questions;
  // One right, one wrong and one skipped answer give Math.round(100 / 3) = 33 percent and 1 * 5
  // coins.
  const picks = [right?.answer, wrong?.options.find((option) => option !== wrong.answer), ''];
  // What the sender calls the right answer does not count.
  const sent = questions.map(({ _id }, place) => ({ _id, answer: picks[place], userSelectAnswer: picks[place] }));
  const submission = { sessionId, userAttamptedQuizData: sent };
  expect(await get(`review?sessionId=${sessionId}`)).toMatchObject({ statusCode: 409 });
  expect((await post('quiz-submission', submission)).data).toMatchObject({
    percentage: 33,
    total_question: 3,
    correctAnswer: 1,
    incorrectAnswer: 1,
    skipped: 1,
    coins: 5,
  });
  expect(await post('quiz-submission', submission)).toMatchObject({ statusCode: 409 });
  const profile = (await ask('reader', '/individual/get-by-customurl?customUrl=noor-haddad')).body;
  // The refused second submission has added no coins.
  expect(profile.wallet).toMatchObject({ coins: 20 + 5 });
  expect((await get(`review?sessionId=${sessionId}`)).data).toMatchObject([
    { question: right?.question, userAnswer: picks[0] },
    { question: wrong?.question, userAnswer: picks[1] },
    { question: skipped?.question, userAnswer: '' },
  ]);

  const next = await load(sessionId);
  expect(next.session_id).not.toBe(sessionId);
  expect(next.data.filter(({ _id }: { _id: string }) => articleIds.includes(_id))).toEqual([]);
});

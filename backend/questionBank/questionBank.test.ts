/*
 * Runs the question bank through its routes, as teacher, school, candidate and outsiders. Each
 * test calls open() for a backend with helpers around it, then checks one chain: writing questions
 * and finding them in the summaries, refusing bad forms, practising and scoring, printing and
 * fetching again. Expected numbers are mostly compared with an earlier reply and not written down,
 * so they hold when the seeded data changes.
 */
import { type Account, formOf, openBackend } from '../community/openBackend';
import { accounts } from '../data/accounts';

const BANK = '/recommend/questionbank';
const AT = 'instituteId=school-riverbend';
const SCHOOL = 'instituteId=user-riverbend';
const TOMAS = 'user-tomas-faculty';

const place = { boardId: 'board-national', studentClass: 'EIGHT', subjectId: 'subject-science' };
/**
 * A question that passes as it stands: correctOption 2 and answerKey B name the same option. Tests
 * spoil one field at a time through the changes.
 */
const question = (questionText: string, changes = {}) => ({
  questionText,
  options: ['one', 'two', 'three'],
  correctOption: 2,
  answerKey: 'B',
  isGlobalVisible: true,
  questionBankLevel: null,
  attachmentUrl: null,
  referenceId: null,
  ...changes,
});

function open() {
  const backend = openBackend();
  const { ask, app } = backend;
  const get = async (account: Account, path: string) => (await ask(account, `${BANK}/${path}`)).data;
  const topics = async () =>
    (await ask('faculty', `/board/class/subject/chapter/list?${new URLSearchParams(place)}`)).body;
  // The form of the teacher Tomas for class EIGHT; changes replace fields of the form itself, not
  // of its questions.
  async function create(topicId: string, questionAnsConfig: object[], changes = {}) {
    const sent = {
      className: 'EIGHT',
      instituteId: 'school-riverbend',
      subjectId: 'subject-science',
      subjectName: 'Science',
      topicId,
      topicName: 'Sound',
      userId: TOMAS,
      userName: 'Tomas Ferreira',
      questionAnsConfig,
    };
    return ask('faculty', `${BANK}/user-question-bank-create`, { ...sent, ...changes });
  }
  // Gets a fresh access token and asks the app directly, since the reply is a file and not JSON.
  // Reading it as latin1 turns each byte into one character, so the %PDF at the start can be
  // matched.
  async function fetchPdf(account: Account, path: string) {
    const body = formOf({ refreshToken: accounts[account].refreshToken });
    const token = (await (await app.request('/user/renew/token', { method: 'POST', body })).json()).body;
    const file = await app.request(path, { headers: { Authorization: `Bearer ${token}` } });
    return { status: file.status, text: Buffer.from(await file.arrayBuffer()).toString('latin1') };
  }
  return { ...backend, get, topics, create, fetchPdf };
}

// Goes from a new topic to new questions, then compares what the teacher sees with what the school
// sees.
test('a teacher writes questions for a topic of their own, and finds them in every summary', async () => {
  const { ask, get, topics, create } = open();
  const added = await ask('faculty', '/board/class/subject/chapter/save', {
    ...place,
    name: 'Kites',
    creatorId: TOMAS,
  });
  expect(added).toMatchObject({ statusCode: 201 });
  // The new topic's id is needed for the form. The form still says Sound as topicName, yet the
  // question turns up under Kites below, so the name follows the id.
  const kites = (await topics()).find(({ name }: { name: string }) => name === 'Kites');
  const library = `get-question-bank-library-suggestion?${AT}&className=EIGHT&subject=Science&topicName=Magnets&pageType=QUESTION_BANK&page=0&size=500`;
  // A question of the library, to be named as the source of the second new one.
  const [{ questionId }] = await get('faculty', library);
  const created = await create(kites.id, [question('Why does it fly?'), question('How?', { referenceId: questionId })]);
  expect(created).toMatchObject({ status: 200, data: expect.any(String) });

  const details = `institute-faculty-question-details?className=EIGHT&subject=Science&page=0&size=10`;
  const own = await get('faculty', `${details}&${AT}&facultyId=${TOMAS}`);
  // A full page of ten, with the newly written question at its head.
  expect(own).toHaveLength(10);
  // Without the permission, no question leaves the school.
  expect(own[0]).toMatchObject({ questionText: 'Why does it fly?', topicName: 'Kites', isGlobalVisible: false });
  // The school, asking for all its teachers, gets the very same first page.
  expect(await get('institute', `${details}&${SCHOOL}&facultyId=ALL`)).toEqual(own);

  const summary = `institute-wise-question-summary?${SCHOOL}&className=EIGHT&subject=Science&page=0&size=10`;
  const [row] = await get('institute', summary);
  const counts = `institute-wise-faculty-question-count?${SCHOOL}&className=EIGHT&subject=Science&page=0&size=10`;
  const faculty: { questionCount: number }[] = await get('institute', counts);
  expect(row).toMatchObject({ facultyCount: 2 });
  // Two routes count the same questions, once for the school and once for each teacher, so the
  // sums must agree.
  expect(faculty.reduce((sum, { questionCount }) => sum + questionCount, 0)).toBe(row.questionCount);
});

// Each row gives the name of the case, the questions sent and the changes to the form. The doubled
// texts differ only in case and spaces, which shows that such differences do not make an option or
// a question a new one.
test.each([
  ['no question', [], {}],
  ['an option twice', [question('a', { options: ['x', ' X'] })], {}],
  ['a key beside the right option', [question('a', { answerKey: 'A' })], {}],
  ['the same question twice', [question('What is it?'), question('what  is it?')], {}],
  ['a class that the teacher does not have', [question('a')], { className: 'TEN' }],
])('a question bank with %s is refused, and says why', async (_, questions, changes) => {
  const { topics, create, get } = open();
  const count = () => get('faculty', `get-faculty-question-summary?${AT}&facultyId=${TOMAS}&page=0&size=10`);
  const before = await count();
  const [topic] = await topics();
  expect(await create(topic.id, questions, changes)).toMatchObject({ status: 400, data: expect.any(String) });
  // The summary is the same as before, so a refused form leaves nothing behind, not even in part.
  expect(await count()).toEqual(before);
});

// Answers one question three times and follows how the last answer takes the place of the one
// before.
test('each answer in practice counts once, in the score, the history and the summary', async () => {
  const { ask, get } = open();
  const topic = `className=EIGHT&subject=Science&topic=Sound&facultyId=ALL&page=0&size=100`;
  const [asked] = await get('candidate', `get-mcq-data?userId=user-mira&${AT}&${topic}`);
  // The right option must not reach the reader before an answer is given.
  expect(asked).not.toHaveProperty('correctOption');
  const score = async () => (await get('candidate', 'get-mcq-score?userId=user-mira'))[0];
  // The question's own fields go back with the answer, which supplies the questionId and className
  // that the route asks for.
  const submit = (userSelectAnswer: number) =>
    ask('candidate', `${BANK}/mcq-answer`, { ...asked, userId: 'user-mira', userSelectAnswer });

  // The first answer serves to learn the right option from the reply, so the test depends on no
  // particular question.
  const { answer: right } = await submit(1);
  const wrong = right === 1 ? 2 : 1;
  expect(await submit(wrong)).toMatchObject({ status: 200, data: 'Wrong Answer', answer: right });
  const before = await score();
  expect((await submit(right)).data).not.toBe('Wrong Answer');
  // The baseline was taken after a wrong answer. Answering rightly moves the question from wrong
  // to correct, while the number attempted stays.
  expect(await score()).toMatchObject({
    totalAttempted: before.totalAttempted,
    totalCorrect: before.totalCorrect + 1,
    wrong: before.wrong - 1,
  });
  const history = 'get-user-attampted-questions-list?userId=user-mira&page=0&size=150&className=EIGHT&subjectName=ALL';
  const [{ attempt_questions: tried }] = await get('candidate', history);
  // The history starts with the newest try, so the question just answered comes first, with its
  // last answer.
  expect(tried[0]).toMatchObject({ questionText: asked.questionText, userSelectedAnswer: right, correctOption: right });
  expect(await get('individual', `get-mcq-data?userId=user-helena&instituteId=null&${topic}`)).toEqual([]);
  // Another account may not read this reader's score.
  expect(await ask('reader', `${BANK}/get-mcq-score?userId=user-mira`)).toMatchObject({ statusCode: 403 });
});

// Follows a pick of questions from the list to the file, the history and a second fetch by others.
test('chosen questions come as a PDF, which can be fetched again', async () => {
  const { ask, fetchPdf } = open();
  const user = `userId=${TOMAS}&${AT}`;
  const choice = `${user}&className=EIGHT&subject=Science`;
  const options = `${BANK}/get-download-question-options-list?${choice}&topicName=Sound,Friction&page=0&size=500`;
  const { count, data } = await ask('faculty', options);
  // The page of 500 is large enough for everything found, so the count and the list must match.
  expect(data).toHaveLength(count);
  const ids = data.slice(0, 5).map(({ _id }: { _id: string }) => _id);
  const path = `/questionBank/download?${choice}&topic=Sound,Friction&answerRequired=true&questionsIds=`;
  const history = async () => (await ask('faculty', `/questionBank/history?${user}&page=0&size=10`)).body.content;
  const before = await history();

  // One question is below the least of two, and the refusal must add nothing to the history.
  expect(await fetchPdf('faculty', path + ids[0])).toMatchObject({ status: 400 });
  expect(await history()).toEqual(before);
  // Joining the list to the text puts commas between the ids, as the route expects them.
  expect((await fetchPdf('faculty', path + ids)).text).toMatch(/^%PDF/);
  const [newest] = await history();
  expect(newest).toMatchObject({ className: ['EIGHT'], subject: 'Science', questionIds: ids });
  expect((await ask('faculty', `/questionBank/history/view?id=${newest.id}`)).body.data).toHaveLength(5);
  // The school may fetch what its teacher made. A candidate is told that there is no such
  // download.
  expect((await fetchPdf('institute', `/questionBank/history/download?id=${newest.id}`)).text).toMatch(/^%PDF/);
  expect(await fetchPdf('candidate', `/questionBank/history/download?id=${newest.id}`)).toMatchObject({ status: 404 });
});

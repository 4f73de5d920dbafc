import { formOf, openBackend, type Sent } from '../community/openBackend';
import { accounts } from '../data/accounts';

const AT = 'instituteId=school-riverbend';
const FIRST = 'page=0&size=100';
const SHADOWS = 'assessment-shadows';
const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;

type Listed = { id: string; code?: string; assignmentStatus: string };

function open() {
  const backend = openBackend();
  const { ask } = backend;
  const mine = async (): Promise<Listed[]> =>
    (await ask('faculty', `/assignment/list?${AT}&facultyId=faculty-tomas&studentClass=All&subjectId=ALL&${FIRST}`))
      .body.content;
  const miras = async (): Promise<Listed[]> =>
    (await ask('candidate', `/assignment/student/list?${AT}&userId=user-mira&subjectId=All&${FIRST}`)).body.content;
  const begin = (assignmentId: string) =>
    ask('candidate', '/assignment/submit/initiate', {
      assignmentId,
      instituteId: 'school-riverbend',
      userId: 'user-mira',
    });
  const submit = (sent: Sent) => ask('candidate', '/assignment/submit/save', { userId: 'user-mira', ...sent });
  const find = async (list: Promise<Listed[]>, id: string) => (await list).find((each) => each.id === id);
  return { ...backend, mine, miras, begin, submit, find };
}

const question = (questionText: string, correctOption: number) => ({
  id: '',
  questionText,
  options: ['one', 'two', 'three'].map((text, index) => ({ id: index + 1, question: text })),
  correctOption,
  comment: null,
});

/** A form that somebody has filled in as far as a draft needs it. */
const draft = {
  facultyId: 'user-tomas-faculty',
  instituteId: 'school-riverbend',
  assignedClassSections: [{ studentClass: 'EIGHT', sectionType: ['A'] }],
  subjectId: 'subject-science',
  chapterIds: [],
  startDate: null,
  endDate: null,
  startTime: null,
  assignmentTime: { hours: 0, minutes: 0, seconds: 0 },
  marksConfiguration: { correctAnswer: '1', wrongAnswerConfiguration: false, skippedAnswerConfiguration: false },
  questionList: [],
  candidateConfig: { autoRegistration: false, title: '', description: '', candidatePrefix: '' },
};

async function complete({ ask }: ReturnType<typeof openBackend>) {
  const curriculumId = (await ask('faculty', `/curriculum/getId?${AT}&studentClass=EIGHT`)).body;
  const path = `/chapter/get/chapter_subjectwise?subjectId=subject-science&curriculumId=${curriculumId}`;
  const [topic] = (await ask('faculty', path)).body;
  const startTime = Date.now() + 10 * MINUTE;
  return {
    ...draft,
    chapterIds: [topic.id],
    startDate: startTime,
    startTime,
    endDate: startTime + DAY,
    assignmentTime: { hours: 0, minutes: 2, seconds: 0 },
    questionList: [question('How many wheels has a bicycle?', 2), question('How many moons has the Earth?', 1)],
  };
}

test('a draft becomes an assessment once, can be changed until it starts, and is over after its end', async () => {
  const backend = open();
  const { ask, mine, find, moveClock } = backend;
  const id = (await ask('faculty', '/draft/assignment/create', draft)).body;
  expect(await find(mine(), id)).toMatchObject({ assignmentStatus: 'DRAFT' });
  expect(await ask('faculty', '/assignment/create', { ...draft, id })).toMatchObject({ statusCode: 400 });

  const sent = { ...(await complete(backend)), id };
  expect(await ask('faculty', '/assignment/create', sent)).toMatchObject({ statusCode: 201 });
  expect(await ask('faculty', '/assignment/create', sent)).toMatchObject({ statusCode: 409 });
  expect(await find(mine(), id)).toMatchObject({
    assignmentStatus: 'SCHEDULE',
    code: expect.stringMatching(/^RBS\d+$/),
  });
  const codes = (await mine()).flatMap(({ code }) => code ?? []);
  expect(new Set(codes).size).toBe(codes.length);

  // What has been set for a class stays the school's to change when the teacher has the class no more.
  const teaching = {
    facultyId: 'faculty-tomas',
    instituteId: 'school-riverbend',
    questionBankPermissions: ['CREATE'],
    visibilityPermissions: ['GLOBAL'],
    classSectionSubjectList: [{ studentClass: 'SIX', sectionType: ['A'], subjectIds: ['subject-science'] }],
  };
  expect(await ask('institute', '/faculty/update-data', teaching)).toMatchObject({ statusCode: 202 });

  const changed = { ...sent, questionList: [question('How many legs has a spider?', 3)] };
  const bySchool = { ...changed, facultyId: 'faculty-tomas', instituteId: 'user-riverbend' };
  expect(await ask('institute', '/assignment/update', bySchool)).toMatchObject({ status: '202 ACCEPTED' });
  const detail = (await ask('institute', `/assignment/question_list?assignmentId=${id}&userId=user-riverbend`)).body;
  expect(detail.questionResponseList).toMatchObject([{ questionText: 'How many legs has a spider?' }]);

  moveClock(11 * 60);
  expect(await find(mine(), id)).toMatchObject({ assignmentStatus: 'LIVE' });
  expect(await ask('faculty', '/assignment/update', changed)).toMatchObject({ status: '409 CONFLICT' });
  moveClock(24 * 3600);
  expect(await find(mine(), id)).toMatchObject({ assignmentStatus: 'COMPLETED' });
});

test('a copy has the questions with the files that explain them', async () => {
  const backend = open();
  const path = '/assignment/copy/data?assignmentId=assessment-mixtures&userId=faculty-tomas';
  const { questionResponseList } = (await backend.ask('faculty', path)).body;
  const questionList = questionResponseList.map((each: { attachment?: { id: string } }) => ({
    ...each,
    attachmentId: each.attachment?.id,
  }));
  const id = (await backend.ask('faculty', '/assignment/create', { ...(await complete(backend)), questionList })).body;
  const detail = await backend.ask('faculty', `/assignment/question_list?assignmentId=${id}&userId=faculty-tomas`);
  expect(detail.body.questionResponseList).toEqual(questionResponseList);
  const kinds = questionResponseList.map(
    (each: { attachment?: { attachmentType: string } }) => each.attachment?.attachmentType,
  );
  expect(new Set(kinds)).toEqual(new Set([undefined, 'DOCUMENT', 'PDF', 'IMAGE']));
});

test('what cannot be right is refused, and so is who may not write it', async () => {
  const backend = open();
  const sent = await complete(backend);
  const cases: [object, number][] = [
    [{ startTime: Date.now() - DAY }, 409],
    [{ endDate: sent.startTime - 1 }, 409],
    [{ questionList: [question('Which?', 0)] }, 400],
    [{ assignedClassSections: [{ studentClass: 'NINE', sectionType: ['A'] }] }, 400],
    [{ subjectId: 'subject-physics' }, 400],
    [{ chapterIds: ['topic-of-somebody-else'] }, 400],
    [{ facultyId: 'faculty-deepa-krishnan' }, 403],
    [{ candidateConfig: { autoRegistration: true, title: 'Open to all' } }, 400],
  ];
  for (const [wrong, statusCode] of cases) {
    expect(await backend.ask('faculty', '/assignment/create', { ...sent, ...wrong })).toMatchObject({ statusCode });
  }
});

test('a student takes an assessment once and is marked, with something off for a wrong answer', async () => {
  const { ask, begin, submit, miras, find, moveClock } = open();
  const questions = `/assignment/question_list_for_student?assignmentId=${SHADOWS}`;
  const review = `/assignment/completed_question_list_for_student?assignmentId=${SHADOWS}&userId=user-mira`;
  expect(await ask('candidate', questions)).toMatchObject({ statusCode: 403 });
  const attempt = await begin(SHADOWS);
  expect(attempt).toMatchObject({ status: '201 CREATED' });
  expect(await begin(SHADOWS)).toMatchObject({ statusCode: 409 });

  const asked = (await ask('candidate', questions)).body;
  expect(asked[0]).not.toHaveProperty('correctOption');
  const detail = (await ask('faculty', `/assignment/question_list?assignmentId=${SHADOWS}&userId=faculty-tomas`)).body;
  const [right, wrong] = detail.questionResponseList;
  const questionAttempt = [
    { questionId: right.id, option: right.correctOption },
    { questionId: wrong.id, option: (wrong.correctOption % 4) + 1 },
  ];
  const sent = { assignmentId: SHADOWS, assignmentSubmitId: attempt.body, questionAttempt };
  expect(await submit(sent)).toMatchObject({ status: '202 ACCEPTED' });
  // The app asks again when the reply was lost; other answers come too late.
  expect(await submit(sent)).toMatchObject({ status: '202 ACCEPTED' });
  expect(await submit({ ...sent, questionAttempt: [] })).toMatchObject({ statusCode: 409 });
  const result = { right: 1, wrong: 1, skipped: 1, marks: 1.5, percent: 25 };
  expect(await find(miras(), SHADOWS)).toMatchObject({ ...result, assignmentSubmitStatus: 'SUBMITTED' });

  expect(await ask('candidate', review)).toMatchObject({ statusCode: 409 });
  moveClock(6 * 24 * 3600);
  const skippedAs = async (account: 'candidate' | 'faculty') => (await ask(account, review)).body[2].userOption;
  expect([await skippedAs('candidate'), await skippedAs('faculty')]).toEqual([0, -1]);
  const rows = `/assignment/student/list_assignment_wise?${AT}&assignmentId=${SHADOWS}&username=mira&studentClass=undefined&page=0&size=10`;
  expect((await ask('faculty', rows)).body.content).toMatchObject([{ username: 'Mira Solberg', ...result }]);
  expect(await ask('candidate', rows)).toMatchObject({ statusCode: 403 });
});

test('nothing is taken before the start, and no answer counts after the end', async () => {
  const { begin, submit, moveClock } = open();
  expect(await begin('assessment-magnets')).toMatchObject({ statusCode: 409 });
  moveClock(5 * 60);
  const assignmentSubmitId = (await begin('assessment-magnets')).body;
  moveClock(4 * 24 * 3600);
  const late = { assignmentId: 'assessment-magnets', assignmentSubmitId, questionAttempt: [] };
  expect(await submit(late)).toMatchObject({ statusCode: 409 });
});

test('an assessment is made from suggested news, and its articles are found again', async () => {
  const backend = open();
  const { ask } = backend;
  const range = { startTime: Date.now() - 30 * DAY, endDate: Date.now() };
  const request = { ...range, categories: ['Science', 'Sports'], articleCount: '2', requestType: 'ASSIGNMENT' };
  const suggested = (await ask('faculty', '/daily-news/recommended/data', request)).body;
  const ids: string[] = suggested.map(({ _id }: { _id: string }) => _id);
  const { subjectId: _, ...form } = await complete(backend);
  const questionList = suggested.slice(0, 2).map((article: { question: string; attachment: { id: string } }) => ({
    ...question(article.question, 1),
    attachmentId: article.attachment.id,
  }));
  const savedData = { articleIds: ids.slice(0, 2), recommendedArticleIds: ids, startDate: 1, endDate: 2 };
  const sent = { ...form, chapterIds: [], categories: ['SCIENCE', 'SPORTS'], questionList, savedData };
  const created = await ask('faculty', '/assignment/create_by_newsletter', sent);
  expect(created).toMatchObject({ statusCode: 201 });
  const copy = await ask('faculty', `/assignment/copy/data?assignmentId=${created.body}&userId=faculty-tomas`);
  expect(copy.body).toMatchObject({
    savedData,
    questionResponseList: [{ attachment: { attachmentType: 'IMAGE' } }, {}],
  });
  expect((await ask('faculty', `/daily-news/get/articles?articleIds=${ids.join(',')}`)).body).toEqual(suggested);
});

test('the library has questions for the classes, the subject and the topics that are asked for', async () => {
  const { ask } = open();
  const suggestions = async (className: string, subject: string, topicName: string) => {
    const path = '/recommend/questionbank/get-question-bank-library-suggestion';
    const query = new URLSearchParams({ className, subject, topicName, pageType: 'ASSIGNMENT' });
    const { data } = await ask('faculty', `${path}?${AT}&${query}&${FIRST}`);
    return [...new Set(data.map((each: { topicName: string }) => each.topicName))];
  };
  expect(await suggestions('EIGHT', 'Science', 'Magnets,Light and shadows')).toEqual(['Light and shadows', 'Magnets']);
  expect(await suggestions('FIVE', 'Mathematics', 'Numbers up to 10,000')).toEqual(['Numbers up to 10,000']);
  expect(await suggestions('FIVE', 'Physics', '')).toEqual([]);
});

test('an assessment comes on paper, for teachers only', async () => {
  const { app, ask } = open();
  const path = `/assignment/download?assignmentId=${SHADOWS}&userId=user-tomas-faculty&answerRequired=true`;
  expect(await ask('candidate', path)).toMatchObject({ statusCode: 403 });
  const session = formOf({ refreshToken: accounts.faculty.refreshToken });
  const token = (await (await app.request('/user/renew/token', { method: 'POST', body: session })).json()).body;
  const paper = await app.request(path, { headers: { Authorization: `Bearer ${token}` } });
  const file = new File([await paper.arrayBuffer()], 'paper.pdf', { type: 'application/pdf' });
  const upload = formOf({ file, attachmentType: 'PDF', userId: 'user-tomas' });
  expect((await ask('faculty', '/backend/file/convert-pdf-to-images', upload)).body.images).toHaveLength(1);
});

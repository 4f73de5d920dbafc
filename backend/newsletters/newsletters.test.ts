/*
 * Checks newsletters through the HTTP routes, from setting one up to issuing it, answering its
 * questions and downloading it. Each test opens a backend of its own and speaks to it in the role
 * of a school, a student or another user. The tests lean on lists being newest first: the first
 * entry is taken for the one just made.
 */
import { openBackend, type Sent } from '../community/openBackend';

const AT = 'instituteId=user-riverbend';
const HOUR = 60 * 60 * 1000;
/**
 * A valid request that the tests vary by spreading changes over it, so each refusal can be put
 * down to the change alone.
 */
const weekly = {
  instituteId: 'user-riverbend',
  studentClass: ['EIGHT'],
  categories: ['SCIENCE', 'SPORTS'],
  articleCount: 4,
  emails: ['office@riverbend.example'],
  emailToClass: [],
  qna: true,
  listenNews: false,
  announcement: true,
  announcements: [{ title: 'Choir', message: 'At noon, in the hall.', attachmentUrl: null }],
  frequency: 'WEEKLY',
  scheduleDays: ['MONDAY'],
  executionTime: { hours: 7, minutes: 0, seconds: 0 },
  birthdayWishes: false,
  birthdayWishUserId: [],
};

/**
 * Adds shortcuts to the backend for the requests that several tests share: the school's
 * configurations, the issues that the student Mira sees, and the questions of one issue.
 */
function open() {
  const backend = openBackend();
  const school = (path: string, sent?: Sent) => backend.ask('institute', path, sent);
  const configs = async () => (await school(`/assembly/config/public/list?${AT}&page=0&size=200`)).body.content;
  const miras = async (studentClass = '') => {
    // Zero for both dates leaves the range open, and an empty class leaves the classes unfiltered.
    const range = `fromDate=0&toDate=0&studentClass=${studentClass}&page=0&size=200`;
    return (await backend.ask('candidate', `/daily-news/list?instituteId=school-riverbend&userId=user-mira&${range}`))
      .body.content;
  };
  const quiz = async (slug: string) =>
    (await backend.ask('candidate', `/daily-news/get/qna/data?slug=${slug}&userId=user-mira`)).body;
  return { ...backend, school, configs, miras, quiz };
}

test('a newsletter is refused while it is wrong, and goes out as it was set up', async () => {
  const { school, configs, miras, ask, issueNewsletters } = open();
  const before = (await configs()).length;
  // Each entry breaks one rule of the form. The last one is refused because weekly carries no
  // customNewsletterData, and so no chosen articles.
  const faults: Sent[] = [
    { studentClass: [] },
    { articleCount: 31 },
    { emails: ['somebody@elsewhere.example'] },
    { scheduleDays: ['MONDAY', 'TUESDAY'] },
    { executionTime: undefined },
    { announcements: [] },
    { frequency: 'CUSTOM' },
  ];
  for (const fault of faults) {
    expect(await school('/assembly/config/public/create', { ...weekly, ...fault })).toMatchObject({ statusCode: 400 });
  }
  // A refused request must leave nothing behind.
  expect(await configs()).toHaveLength(before);
  expect(await ask('faculty', '/assembly/config/public/create', weekly)).toMatchObject({ statusCode: 403 });
  // An administrator may run several schools: the own id stands for none.
  const administrators = (id: string) => ask('admin', `/assembly/config/public/list?instituteId=${id}&page=0&size=200`);
  expect(await administrators('user-ruth')).toMatchObject({ statusCode: 404 });
  expect((await administrators('user-riverbend')).body.content).toHaveLength(before);
  expect((await administrators('user-lakeside')).body.content).toEqual([]);

  expect(await school('/assembly/config/public/create', weekly)).toMatchObject({ statusCode: 201 });
  const [created] = await configs();
  // The request named the school by its account, user-riverbend; the answer gives the school's id
  // instead.
  expect(created).toMatchObject({ ...weekly, instituteId: 'school-riverbend', startNewsLetter: true, edit: true });
  // The other newsletters that could still go out are stopped, so that issuing adds exactly one
  // issue to the count below.
  for (const { id, edit } of await configs()) {
    if (!edit || id === created.id) continue;
    const stop = { id, startNewsLetter: false };
    expect(await school('/assembly/config/update/newsletter', stop)).toMatchObject({ statusCode: 202 });
  }
  // Counted after the stops, and the listing itself makes whatever was already due, so only
  // issueNewsletters can raise the number.
  const issued = (await miras()).length;
  issueNewsletters();
  const issues = await miras();
  expect(issues).toHaveLength(issued + 1);
  expect(issues[0]).toMatchObject({ announcementShow: true, qnaCanidateStatus: 'INITIAL', qnaSubmitCount: 0 });
  // showSlug starts with a hyphen, so this gives the school's own address followed by the slug,
  // one of the forms that the lookup accepts.
  const address = `/daily-news/related/articles?slug=riverbend-school${issues[0].showSlug}`;
  const articles = (await ask('candidate', address)).body;
  // Four is the articleCount of the request, and the issue must fill it from the two chosen
  // categories.
  expect(articles).toHaveLength(4);
  for (const { category } of articles) expect(weekly.categories).toContain(category);
});

test('a custom newsletter goes out at once with the chosen articles, and is closed then', async () => {
  const { school, configs, miras } = open();
  const [startTime, endTime] = [Date.now() - 72 * HOUR, new Date().setHours(0, 0, 0, 0)];
  // The count is sent as text here, and the four suggestions below are twice the two articles
  // asked for.
  const request = { categories: ['Science', 'Sports'], articleCount: '2', startTime, endTime };
  const suggested: { _id: string }[] = (await school('/daily-news/recommended/data', request)).body;
  const recommendedArticleIds = suggested.map(({ _id }) => _id);
  expect(recommendedArticleIds).toHaveLength(4);
  // The second and third suggestions are taken, so an issue that simply used the first two would
  // fail the last check.
  const chosen = { startTime, endTime, articleIds: recommendedArticleIds.slice(1, 3), recommendedArticleIds };
  // No executionDay is sent, which makes the newsletter go out at once.
  const custom = { ...weekly, articleCount: 2, frequency: 'CUSTOM', customNewsletterData: chosen };
  expect(await school('/assembly/config/public/create', custom)).toMatchObject({ statusCode: 201 });

  const [{ id, edit }] = await configs();
  // Issuing a custom newsletter is what clears edit, so this also shows that it has gone out.
  expect(edit).toBe(false);
  const stored = (await school(`/assembly/config/get-by-id?configurationId=${id}`)).body.customNewsletterData;
  // What was sent comes back unchanged, with the suggested articles added in full beside their
  // ids.
  expect(stored).toEqual({ ...chosen, recommendedData: suggested });
  expect(await school('/assembly/config/public/update', { ...custom, id })).toMatchObject({ statusCode: 409 });
  const [{ slug }] = await miras();
  const { body } = await school(`/daily-news/related/articles?slug=${slug}`);
  // The comparison minds the order: an issue keeps the order of the article list, not that of the
  // chosen ids.
  expect(body.map(({ _id }: { _id: string }) => _id)).toEqual(chosen.articleIds);
});

test('a student answers once, and the school sees how', async () => {
  const { ask, school, miras, quiz } = open();
  const [{ id, slug, qnaSubmitCount }] = await miras();
  const { entityId, question } = await quiz(slug);
  const [first, second] = question;
  // Any option but the correct one will do, so the test does not depend on the wording or order of
  // the options.
  const wrong = second.options.find((option: { id: number }) => option.id !== second.correctOption).id;
  // One right and one wrong answer; the third question is left out on purpose, to be counted as
  // skipped.
  const questionAttempt = [
    { questionId: first.id, option: first.correctOption },
    { questionId: second.id, option: wrong },
  ];
  const submission = { userId: 'user-mira', entityId, instituteId: 'school-riverbend', questionAttempt };
  const submit = (change?: object) => ask('candidate', '/entity/submit/save', { ...submission, ...change });
  // The refused submissions come first: if either were recorded, the valid one after them would
  // meet 409 and not 202.
  expect(await submit({ questionAttempt: [{ questionId: first.id, option: 9 }] })).toMatchObject({ statusCode: 400 });
  expect(await submit({ userId: 'user-jonas' })).toMatchObject({ statusCode: 403 });
  expect(await submit()).toMatchObject({ statusCode: 202 });
  expect(await submit()).toMatchObject({ statusCode: 409 });

  // The three questions split into one of each kind, so a mix-up between the counts would show
  // only in the answers listed further down.
  const marks = { right: 1, wrong: 1, skipped: 1 };
  expect(await quiz(slug)).toMatchObject({ attempted: true, marks });
  expect((await miras())[0]).toMatchObject({ qnaCanidateStatus: 'SUBMITTED', qnaSubmitCount: qnaSubmitCount + 1 });
  // The class is sent as the text 'undefined', and the row must still be found, so that text may
  // not act as a filter.
  const list = `/entity/submit/list?${AT}&assemblyNewsId=${id}&studentClass=undefined&username=mira&page=0&size=100`;
  expect(await ask('candidate', list)).toMatchObject({ statusCode: 403 });
  const [row] = (await school(list)).body.content;
  // The last marks is the score, here equal to the one right answer.
  expect(row).toMatchObject({ ...marks, username: 'Mira Solberg', marks: 1 });
  const answers = (await school(`/daily-news/questions?entityId=${row.id}&userId=${row.userId}`)).body;
  // Answers come in the order of the questions, with null for the skipped one.
  expect(answers.map(({ userOption }: { userOption: unknown }) => userOption)).toEqual([
    first.correctOption,
    wrong,
    null,
  ]);
});

test('questions for other classes are shown, but not taken', async () => {
  const { ask, miras, issueNewsletters, school } = open();
  // Only class TEN is chosen, which is not Mira's, so she may look at the questions without taking
  // them.
  await school('/assembly/config/public/create', { ...weekly, studentClass: ['TEN'] });
  issueNewsletters();
  const [{ slug, qnaCanidateStatus }] = await miras('TEN');
  // The status is absent altogether, unlike the INITIAL of a quiz that she could still take.
  expect(qnaCanidateStatus).toBeUndefined();
  const entry = (await ask('candidate', `/daily-news/get/qna/data?slug=${slug}&userId=user-mira`)).body;
  expect(entry).toMatchObject({ qnaApplicable: false, attempted: false });
});

test('the download is a PDF in the layout of the school', async () => {
  const { app, school, miras } = open();
  // The logo already in use is sent back, so the save has a picture that can be resolved.
  const { logo } = (await school(`/default-news-letter/get?${AT}`)).body;
  const layout = { color: '3', title: 'Owl Post', signature: '', message: '', logo, start: true };
  const save = (change?: object) =>
    school('/default-news-letter/create', { instituteId: 'user-riverbend', ...layout, ...change });
  expect(await save({ color: '0' })).toMatchObject({ statusCode: 400 });
  // This file exists in the program but is no picture to be offered, so the path must be refused.
  expect(await save({ logo: '/data/accounts.ts' })).toMatchObject({ statusCode: 400 });
  expect(await save()).toMatchObject({ statusCode: 201 });
  // The colour went in as the text '3' and comes back as a number; the empty texts stay empty.
  expect((await school(`/default-news-letter/get?${AT}`)).body).toEqual({ ...layout, color: 3 });
  const [{ slug }] = await miras();
  // Asked of the app directly, without signing in, since the download has to work from the bare
  // link.
  const file = Buffer.from(await (await app.request(`/daily-news/download?slug=${slug}`)).arrayBuffer());
  expect(file.subarray(0, 5).toString()).toBe('%PDF-');
  // Document titles are kept as UTF-16 or plain text.
  expect(file.toString('latin1').replaceAll('\0', '')).toContain('Owl Post');
});

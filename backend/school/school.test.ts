/*
 * Tests the school routes from outside, through requests to a backend that each test opens for
 * itself. Requests go out as the institute unless a test names another account, and they check
 * status codes as well as what later requests read back. Steps that no request of the school
 * performs, such as accepting an invitation or approving tax data, are called directly on the
 * backend. Within a test the order matters, since each step builds on the state left by the one
 * before.
 */
import { formOf, openBackend, type Sent } from '../community/openBackend';

const AT = 'instituteId=school-riverbend';
/**
 * The third to twelfth characters, AABCR1234M, come back as the panNumber in the tax test.
 */
const GST = '08AABCR1234M1Z5';
/**
 * The names begin with small letters so that the first test can see them capitalised. The classes
 * cover both kinds of section, letters and NA.
 */
const teacher = {
  instituteId: 'user-riverbend',
  email: 'noor@riverbend.example',
  firstName: 'noor',
  lastName: 'haddad',
  mobile: '9876543210',
  countryCode: '91',
  classSectionSubjectList: [
    { studentClass: 'SIX', sectionType: ['A', 'B'], subjectIds: ['subject-science'] },
    { studentClass: 'ELEVEN', sectionType: ['NA'], subjectIds: ['subject-physics', 'subject-maths'] },
  ],
  questionBankPermissions: ['CREATE'],
  visibilityPermissions: ['PRIVATE'],
  assessementCreateFromNewsletter: true,
};

function open() {
  const backend = openBackend();
  const ask = (path: string, sent?: Sent, method?: string) => backend.ask('institute', path, sent, method);
  const faculty = async (searchQuery = '', searchType = 'name') =>
    (await ask(`/faculty/list?searchType=${searchType}&searchQuery=${searchQuery}&${AT}&page=0&size=150`)).body.content;
  // The narrower ask must follow the spread, because it replaces the backend's own, which stays
  // available as "as" and takes the account first.
  return { ...backend, as: backend.ask, ask, faculty };
}

test('an invited teacher is listed, joins with the own account, changes classes and is removed', async () => {
  const { as, ask, faculty, acceptInvitations } = open();
  expect((await faculty()).length).toBeGreaterThan(28);
  expect(await ask('/faculty/create', teacher)).toMatchObject({ statusCode: 201 });
  // The same address at the same school is still invited, so a second invitation conflicts.
  expect(await ask('/faculty/create', teacher)).toMatchObject({ statusCode: 409 });
  // The search is part of the full name in small letters. The subjects come in the order of the
  // classes, Science of SIX before the two of ELEVEN.
  const [invited] = await faculty('noor h');
  expect(invited).toMatchObject({
    name: 'Noor Haddad',
    status: 'Request Sent',
    subjectsList: [{ name: 'Science' }, { name: 'Physics' }, { name: 'Mathematics' }],
  });

  acceptInvitations();
  const account = '/individual/get-by-customurl?customUrl=noor-haddad';
  const link = { id: invited.id, instituteId: 'school-riverbend', facultyStatus: 'ACTIVE' };
  // The reader's account is linked through the e-mail address. toEqual on a list of one also shows
  // that joining made a single link.
  expect((await as('reader', account)).body.facultyList).toEqual([expect.objectContaining(link)]);

  // Skips SIX and keeps ELEVEN, so the update really changes the classes and must begin a new
  // period.
  const [, eleven] = teacher.classSectionSubjectList;
  const change = { ...teacher, facultyId: invited.id, classSectionSubjectList: [eleven] };
  expect(await ask('/faculty/update-data', change)).toMatchObject({ statusCode: 202 });
  expect((await faculty('SIX', 'studentClass')).some(({ id }: { id: string }) => id === invited.id)).toBe(false);
  const history = (await ask(`/faculty/history/list?facultyId=${invited.id}&page=0&size=100`)).body.content;
  // The newest period comes first and is open, so it has no endDate; the one from joining was
  // closed by the change.
  expect(history.map(({ endDate }: { endDate?: string }) => typeof endDate)).toEqual(['undefined', 'string']);

  const removal = { facultyId: invited.id, instituteId: 'user-riverbend' };
  expect(await ask('/faculty/remove', removal)).toMatchObject({ statusCode: 201 });
  // A removed teacher is still listed, with a mark, and the linked profile turns inactive along
  // with it.
  expect(await faculty('noor')).toMatchObject([{ deleted: true }]);
  expect((await as('reader', account)).body.facultyList).toMatchObject([{ facultyStatus: 'INACTIVE' }]);
  expect(await ask('/faculty/remove', { ...removal, facultyId: 'faculty-tomas' })).toMatchObject({ statusCode: 409 });
});

test('an administrator acts for the school until removed', async () => {
  const { as, ask, acceptInvitations } = open();
  const own = { instituteId: 'user-riverbend', instituteEmail: 'office@riverbend.example' };
  // Reuses the teacher's person but sets the classes to undefined, as an administrator is not
  // asked for any.
  const noor = { ...teacher, ...own, classSectionSubjectList: undefined };
  const list = `/institute/admin/list?${AT}`;
  // The same request is made three times in this test: refused before joining, answered while the
  // reader is an administrator, and refused again after the removal.
  expect(await as('reader', list)).toMatchObject({ statusCode: 403 });
  expect(await ask('/institute/admin/add', noor)).toMatchObject({ statusCode: 201 });
  acceptInvitations();
  const admins = (await as('reader', list)).body;
  const { id, status } = admins.find(({ email }: { email: string }) => email === noor.email);
  expect(status).toBe('Active');

  const removal = { ...own, adminId: id };
  // The reader is the very administrator to be removed and gets a conflict; the other account may
  // do it.
  expect(await as('reader', '/institute/admin/remove', removal)).toMatchObject({ statusCode: 409 });
  expect(await as('admin', '/institute/admin/remove', removal)).toMatchObject({ statusCode: 201 });
  expect(await as('reader', list)).toMatchObject({ statusCode: 403 });
});

test('a class gets subjects and topics, also one that the board did not have', async () => {
  const { ask } = open();
  const klass = 'boardId=board-national&studentClass=TWELVE';
  const [english, hindi] = (await ask(`/board/class/subject/list?${klass}`)).body;
  const request = { instituteId: 'school-riverbend', studentClass: 'TWELVE', subjectIds: [english.id, hindi.id] };
  expect(await ask('/curriculum/create', request)).toMatchObject({ statusCode: 201 });
  // The second request finds the entry of the first and replaces its subjects, so Hindi is gone
  // and no second entry appears.
  expect(await ask('/curriculum/create', { ...request, subjectIds: [english.id] })).toMatchObject({ statusCode: 201 });
  const entry = (await ask(`/curriculum/get?${AT}`)).body.at(-1);
  // The request sends the id of the board's offer, while the entry shows the id of the subject,
  // hence english.id above and english.subjectId here.
  expect(entry).toMatchObject({ studentClass: 'TWELVE', subjects: [{ id: english.subjectId }] });

  const subjectId = english.subjectId;
  const chapter = { boardId: 'board-national', creatorId: 'school-riverbend', studentClass: 'TWELVE', subjectId };
  // The answer's body is the id of the new chapter itself, which is used below like that of any
  // chapter of the board.
  const added = (await ask('/board/class/subject/chapter/save', { ...chapter, name: 'Letters from home' })).body;
  const [first] = (await ask(`/board/class/subject/chapter/list?${klass}&subjectId=${subjectId}`)).body;
  const choice = { curriculumId: entry.id, subjectId, boardClassSubjectChapterId: [first.id, added] };
  expect(await ask('/chapter/add', choice)).toMatchObject({ statusCode: 201 });
  const topics = `/chapter/get?subjectId=${subjectId}&curriculumId=${entry.id}`;
  // Topics keep the order in which they were chosen, so the first is the board's chapter. Deleting
  // it must leave the school's own one.
  const [{ chapterId }] = (await ask(topics)).body;
  expect(await ask('/chapter/delete', { id: chapterId })).toMatchObject({ statusCode: 202 });
  expect((await ask(topics)).body).toMatchObject([{ name: 'Letters from home', boardClassSubjectChapterId: added }]);
  // Two topics were added and one deleted, so the count is 1.
  expect((await ask(`/curriculum/get/subjects?${AT}&${klass}`)).body).toMatchObject([{ id: subjectId, count: 1 }]);
});

test('the assessment prefix is set once', async () => {
  const { ask, forgetPrefixes } = open();
  // Clears any prefix the school already has; with one in place the first request below would get
  // 409.
  forgetPrefixes();
  const set = (assignmentPrefix: string) =>
    ask('/institute/update-assignment-prefix', { id: 'school-riverbend', assignmentPrefix }, 'PUT');
  expect(await set('RBS')).toMatchObject({ statusCode: 202 });
  // XYZ has a valid form, so the refusal can come only from the prefix already set. The profile
  // read afterwards shows that RBS was kept.
  expect(await set('XYZ')).toMatchObject({ statusCode: 409 });
  const profile = await ask('/institute/get-by-customurl?customUrl=riverbend-school');
  expect(profile.body.assignmentPrefix).toBe('RBS');
});

test('a class has two news categories or more, and keeps them while it gets a newsletter', async () => {
  const { ask } = open();
  // Saving and updating differ in both path and method, so the method picks the path: POST goes to
  // save-category, PUT to update-category.
  const save = (studentClass: string, categoryTypeList: string[], method = 'POST') => {
    const path = `/institute-class/${method === 'POST' ? 'save' : 'update'}-category`;
    return ask(path, { instituteId: 'user-riverbend', studentClass, categoryTypeList }, method);
  };
  const remove = (studentClass: string) =>
    ask(`/institute-class/delete?instituteId=user-riverbend&studentClass=${studentClass}`, undefined, 'DELETE');
  // One category is too few; the next line sends two for the same class and passes.
  expect(await save('FOUR', ['WORLD'])).toMatchObject({ statusCode: 400 });
  expect(await save('FOUR', ['WORLD', 'ART'])).toMatchObject({ statusCode: 201 });
  expect(await save('FOUR', ['SPORTS', 'ART'], 'PUT')).toMatchObject({ statusCode: 201 });
  const sets = (await ask(`/institute-class/get-all-class-categories?${AT}`)).body;
  expect(sets.at(-1)).toMatchObject({ studentClass: 'FOUR', categoryTypeList: ['SPORTS', 'ART'] });
  // EIGHT is refused where FOUR, added in this test, can go: the first still gets a newsletter.
  expect(await remove('EIGHT')).toMatchObject({ statusCode: 409 });
  expect(await remove('FOUR')).toMatchObject({ statusCode: 202 });
});

test('tax information follows the registry', async () => {
  const { ask, approveTax } = open();
  // The tax data refers to an uploaded document by id, so a small file is sent first.
  const file = new File(['%PDF-1.4'], 'address.pdf', { type: 'application/pdf' });
  const upload = formOf({ file, attachmentType: 'PDF', userId: 'school-riverbend' });
  const attachmentId = (await ask('/backend/file/uploadAttachment', upload)).body.id;
  const sent = { userId: 'school-riverbend', attachmentId, gstNumber: GST, addressLine1: 'Elsewhere' };
  const read = async () => (await ask('/tax-information/get?userId=school-riverbend')).body;
  expect(await read()).toBeUndefined();
  // This number differs from GST in its last character alone and is not found.
  expect(await ask('/tax-information/save', { ...sent, gstNumber: '08AABCR1234M1Z6' })).toMatchObject({
    statusCode: 404,
  });
  expect(await ask('/tax-information/save', sent)).toMatchObject({ statusCode: 201 });
  // Sends a field that was missing at first. It must survive the approval below.
  expect(await ask('/tax-information/update', { ...sent, dunsNumber: '123456789' })).toMatchObject({ statusCode: 202 });
  approveTax();
  // The address sent was Elsewhere, yet the one read back is another: address and panNumber come
  // from the registry, while dunsNumber is the one sent.
  expect(await read()).toMatchObject({
    addressLine1: '12 Orchard Lane',
    panNumber: 'AABCR1234M',
    dunsNumber: '123456789',
    taxInfoStatus: 'APPROVED',
  });
});

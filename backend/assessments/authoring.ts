/*
 * Registers the routes with which teachers write, publish, change and read back assessments. The
 * writing routes go through read, which checks the author and turns the form into content, and
 * then store the result in the book's list. A code marks what has been published: create gives one
 * out, drafts have none, and update asks for one. Objects that are already stored are changed in
 * place, so the checks have to come before the change.
 */
import { randomUUID } from 'node:crypto';
import type { Context, Hono } from 'hono';
import { isGiven } from '../community/lists';
import { accounts } from '../data/accounts';
import type { Files } from '../files';
import { refuse, reply, success } from '../replies';
import { readRecord, required } from '../requests';
import type { Curriculum } from '../school/curriculum';
import type { Faculty } from '../school/faculty';
import type { Schools } from '../school/schools';
import type { Sessions } from '../sessions';
import { textIn } from '../values';
import type { Access } from './access';
import type { Assessment } from './assessment';
import type { Book } from './book';
import { checkComplete, readContent } from './form';
import type { NewsQuestions } from './newsQuestions';
import { defaultRegistration } from './registration';
import { createViews } from './views';

type Parts = {
  book: Book;
  access: Access;
  files: Files;
  news: NewsQuestions;
  schools: Schools;
  faculty: Faculty;
  curriculum: Curriculum;
};

/** Writing assessments: drafts, copies and changes. */
export function addAuthoring(
  app: Hono,
  { book, access, files, news, schools, faculty, curriculum }: Parts,
  { signedIn }: Sessions,
) {
  const { assessments, clock, find, status } = book;
  const views = createViews(book, faculty);

  /** The form writes a missing id as a word. */
  const findFile = (id: unknown) => {
    const asked = textIn(id);
    return isGiven(asked) ? (news.findPicture(asked) ?? files.find(asked)) : undefined;
  };

  // Takes the highest number used with this prefix and adds one: ABC1001 and ABC1004 lead to
  // ABC1005, and a prefix without codes starts at 1001. The number is read from the fourth
  // character on, which counts on prefixes of three characters.
  function nextCode(instituteId: string) {
    const { assignmentPrefix } = schools.profile(instituteId);
    if (!assignmentPrefix) refuse(409, 'The school has no assessment prefix yet');
    const taken = assessments.flatMap(({ code }) => (code?.startsWith(assignmentPrefix) ? Number(code.slice(3)) : []));
    return `${assignmentPrefix}${Math.max(1000, ...taken) + 1}`;
  }

  // Common start of creating, updating and saving a draft. It stores nothing itself, so a refusal
  // here leaves the book as it was. Without a given id there is no former, and a former one can
  // only be changed by the teacher who wrote it.
  async function read(context: Context, kind: 'written' | 'news') {
    const sent = await readRecord(context);
    const author = access.author(context, textIn(sent.facultyId));
    const instituteId = schools.find(textIn(sent.instituteId));
    if (author.instituteId !== instituteId) refuse(400, 'The teacher is at another school');
    const former = isGiven(textIn(sent.id)) ? find(textIn(sent.id), 'id') : undefined;
    if (former && former.facultyId !== author.id) refuse(403, 'This is the assessment of another teacher');
    // The id is needed before the content is read, because readContent passes it on to the
    // registration.
    const id = former?.id ?? `assessment-${randomUUID()}`;
    const curriculumOf = (studentClass: string) => curriculum.entryFor(instituteId, studentClass);
    const content = readContent(sent, id, { author, curriculumOf, findFile, former }, kind === 'news');
    // Kept apart from the content because update must not touch these fields. Publishing a draft
    // does write them, so its createTime becomes the moment of publishing.
    const fresh = { id, instituteId, facultyId: author.id, createTime: clock.now() };
    return { former, content, fresh };
  }

  /** A draft that is published stays the same assessment. */
  function keep(former: Assessment | undefined, assessment: Assessment) {
    if (former) Object.assign(former, assessment);
    else assessments.push(assessment);
    faculty.authors.add(assessment.facultyId);
  }

  const create = (kind: 'written' | 'news') => async (context: Context) => {
    const { former, content, fresh } = await read(context, kind);
    if (former?.code) refuse(409, 'This assessment has been created already');
    // Runs before keep, so that a draft which is not complete yet stays unchanged when publishing
    // is refused.
    checkComplete(content, clock.now());
    // No await comes between nextCode and keep. With one, two requests could be given the same
    // code.
    keep(former, { ...fresh, ...content, code: nextCode(fresh.instituteId) });
    return reply(context, 201, fresh.id);
  };
  app.post('/assignment/create', signedIn, create('written'));
  app.post('/assignment/create_by_newsletter', signedIn, create('news'));

  const update = (kind: 'written' | 'news') => async (context: Context) => {
    const { former, content } = await read(context, kind);
    // Catches a request without an id as well as a draft, which has no code yet and is published
    // through create instead.
    if (!former?.code) refuse(404, 'No such assessment');
    if (status(former) !== 'SCHEDULE') refuse(409, 'This assessment has begun already');
    // A written assessment has a subject and one on the news has none, so a subject together with
    // the news form, or none with the written form, is refused.
    if (Boolean(former.subject) !== (kind === 'written')) refuse(400, 'This is the wrong form for the assessment');
    checkComplete(content, clock.now());
    // Only the content is replaced; id, code, author and createTime stay, and so does the link
    // from attempts to the assessment.
    Object.assign(former, content);
    return reply(context, 202);
  };
  app.post('/assignment/update', signedIn, update('written'));
  app.post('/assignment/update-for-newsletter', signedIn, update('news'));

  app.post('/draft/assignment/create', signedIn, async (context) => {
    // checkComplete is left out on purpose of drafts: questions, start and end may still be
    // missing. What readContent demands, such as a class with a section, holds here, too.
    const { former, content, fresh } = await read(context, 'written');
    if (former?.code) refuse(409, 'This assessment has been created already');
    keep(former, { ...fresh, ...content });
    return reply(context, 201, fresh.id);
  });

  const stored = (context: Context, name: string) => {
    const assessment = find(context.req.query(name), name);
    // The userId only has to be there. Who may read is settled by checkStaff, from the context and
    // the school of the assessment.
    required(context.req.query('userId'), 'userId');
    access.checkStaff(context, assessment.instituteId);
    return assessment;
  };
  app.get('/draft/get', signedIn, (context) => {
    const draft = stored(context, 'id');
    // Called for its check alone, on top of the one for staff in stored, since a draft belongs to
    // one teacher.
    access.author(context, draft.facultyId);
    return context.json(success(draft.code ? refuse(404, 'This is no draft any more') : views.draft(draft)));
  });
  app.get('/assignment/copy/data', signedIn, (context) =>
    context.json(success(views.copy(stored(context, 'assignmentId')))),
  );
  app.get('/assignment/question_list', signedIn, (context) =>
    context.json(success(views.detail(stored(context, 'assignmentId')))),
  );

  app.get('/institute/get-auto-registration', signedIn, (context) => {
    const school = schools.find(context.req.query('instituteId'));
    if (school !== accounts.institute.user.id) refuse(400, 'Nobody can register at this school');
    // The spread comes first, so autoRegistration is true whatever the default says.
    return context.json(success({ ...defaultRegistration, autoRegistration: true }));
  });
}

/*
 * Keeps in memory which subjects and topics the schools teach in which class, and serves this over
 * HTTP together with the prefix of their assessments. The entries are built once from the boards'
 * offers and live in one array that the routes share: reading routes filter it, writing routes
 * change an entry in place or add one. Routes that write ask schools.managed before they change
 * anything. Topics hang on the entry, not on its subjects, and are tied to a subject by its id, so
 * both lists can change independently. The prefix lives in the school's profile and is written
 * through people.
 */
import { randomUUID } from 'node:crypto';
import type { Context, Hono } from 'hono';
import { institutes } from '../data/accounts';
import { schoolClasses } from '../data/school/subjects';
import type { People } from '../people';
import { begun, refuse, reply, success } from '../replies';
import { readFields, readRecord, required } from '../requests';
import type { Sessions } from '../sessions';
import { textsIn } from '../values';
import type { Boards, Subject } from './boards';
import type { Schools } from './schools';

/**
 * chapterId is the topic's own id within one curriculum and is what a deletion names.
 * boardClassSubjectChapterId points to the board's chapter it came from, so two schools can share
 * the latter but not the former.
 */
type Topic = { chapterId: string; boardClassSubjectChapterId: string; name: string; subjectId: string };
export type Entry = { id: string; instituteId: string; studentClass: string; subjects: Subject[]; topics: Topic[] };

export type Curriculum = ReturnType<typeof addCurriculum>;

/** Every school begins with these; the last class is left to set up. */
function createCurriculum(boards: Boards) {
  const taught = schoolClasses.slice(0, -1);
  return institutes.flatMap(({ id: instituteId }) =>
    taught.map((studentClass): Entry => {
      // The place of an offer decides how many of its chapters become topics, at most: (place * 2
      // + 3) % 5 gives 3, 0, 2, 4, 1 for the first five and then repeats, so the second subject
      // starts without topics.
      const offers = boards.offersFor('board-national', studentClass);
      // The id follows from school and class; school-riverbend and SIX give
      // curriculum-school-riverbend-six. The topic ids below are built on it, which keeps them
      // apart where two schools take the same chapter.
      const id = `curriculum-${instituteId}-${studentClass.toLowerCase()}`;
      // Some subjects have no topics yet.
      const topics = offers.flatMap((offer, place) =>
        boards
          .chaptersOf(offer)
          .slice(0, (place * 2 + 3) % 5)
          .map((chapter) => ({
            chapterId: `${id}-${chapter.id}`,
            boardClassSubjectChapterId: chapter.id,
            name: chapter.name,
            subjectId: offer.subject.id,
          })),
      );
      return { id, instituteId, studentClass, subjects: offers.map(({ subject }) => subject), topics };
    }),
  );
}

/** What a school teaches in which class, and the letters before the names of its assessments. */
export function addCurriculum(app: Hono, boards: Boards, schools: Schools, people: People, { signedIn }: Sessions) {
  const entries = createCurriculum(boards);
  const find = (id: string | undefined) =>
    entries.find((entry) => entry.id === required(id, 'curriculumId')) ?? refuse(404, 'No such curriculum');
  // Gives undefined for a class that is not set up, and each caller decides what that means: a
  // 404, an empty list of subjects, or a new entry.
  const entryFor = (instituteId: string, studentClass: string | undefined) =>
    entries.find(
      (entry) => entry.instituteId === instituteId && entry.studentClass === required(studentClass, 'class'),
    );
  const topicsOf = ({ topics }: Entry, subjectId: string | undefined) =>
    topics.filter((topic) => topic.subjectId === subjectId);
  // Takes out subjectId, which the request has already named.
  const show = (topics: Topic[]) => topics.map(({ subjectId: _, ...topic }) => topic);

  app.get('/curriculum/get', signedIn, (context) => {
    const school = schools.find(context.req.query('instituteId'));
    const own = begun(
      entries.filter(({ instituteId }) => instituteId === school),
      'This school has no curriculum yet',
    );
    return context.json(success(own.map(({ id, studentClass, subjects }) => ({ id, studentClass, subjects }))));
  });

  app.get('/curriculum/getId', signedIn, (context) => {
    const { instituteId, studentClass } = context.req.query();
    const entry = entryFor(schools.find(instituteId), studentClass);
    return context.json(success(entry?.id ?? refuse(404, 'This class has no curriculum yet')));
  });

  app.get('/curriculum/get/subjects', signedIn, (context) => {
    const { instituteId, boardId, studentClass } = context.req.query();
    required(boardId, 'boardId');
    const entry = entryFor(schools.find(instituteId), studentClass);
    // The count is worked out from the topics at each request, so adding or deleting topics needs
    // no counter to be kept in step.
    const subjects = entry?.subjects.map((subject) => ({ ...subject, count: topicsOf(entry, subject.id).length }));
    return context.json(success(subjects ?? []));
  });

  /** Sets up a class, or changes its subjects; a subject that comes back has its topics still. */
  app.post('/curriculum/create', signedIn, async (context) => {
    const { instituteId, studentClass, subjectIds } = await readRecord(context);
    const school = schools.managed(context, String(instituteId));
    // The ids sent here name a board's offers, not subjects. An offer belongs to one class, which
    // makes the check below possible; what the entry stores is the offer's subject.
    const offers = textsIn(subjectIds).map(boards.findOffer);
    const isWrong = offers.some((offer) => offer.studentClass !== studentClass);
    // An empty choice is refused too, so this route cannot leave a class without subjects. The
    // typeof test also narrows studentClass to text for the lines that follow.
    if (typeof studentClass !== 'string' || offers.length === 0 || isWrong)
      refuse(400, 'Please choose subjects of the class');
    const subjects = offers.map(({ subject }) => subject);
    const entry = entryFor(school, studentClass);
    // Topics are left alone on purpose of the rule above: those of a dropped subject stay in
    // entry.topics and keep their chapterId until the subject is listed again.
    if (entry) entry.subjects = subjects;
    else entries.push({ id: randomUUID(), instituteId: school, studentClass, subjects, topics: [] });
    return reply(context, 201);
  });

  app.get('/chapter/get', signedIn, (context) => {
    const { subjectId, curriculumId } = context.req.query();
    return context.json(success(show(topicsOf(find(curriculumId), required(subjectId, 'subjectId')))));
  });

  app.get('/chapter/get/chapter_subjectwise', signedIn, (context) => {
    const { subjectId, curriculumId } = context.req.query();
    const topics = topicsOf(find(curriculumId), required(subjectId, 'subjectId'));
    // Here chapterId goes out as id, the name under which /chapter/delete expects it.
    return context.json(success(topics.map(({ chapterId, name }) => ({ id: chapterId, name }))));
  });

  /** The subject has exactly these topics from now on. */
  app.post('/chapter/add', signedIn, async (context) => {
    const { boardClassSubjectChapterId, curriculumId, subjectId } = await readRecord(context);
    // A missing id becomes the text "undefined" and so ends as an unknown curriculum.
    const entry = find(String(curriculumId));
    // The right to change is checked against the school that owns the entry, not against one named
    // in the request.
    schools.managed(context, entry.instituteId);
    const subject =
      entry.subjects.find(({ id }) => id === subjectId) ?? refuse(404, 'The class does not have this subject');
    const known = topicsOf(entry, subject.id);
    // The Set drops repeated ids. The whole list is read and checked before entry.topics is
    // touched, so one wrong chapter leaves the former topics as they were.
    const chosen = [...new Set(textsIn(boardClassSubjectChapterId))].map((id): Topic => {
      const { name, offer } = boards.findChapter(id);
      if (offer?.subject.id !== subject.id || offer.studentClass !== entry.studentClass) {
        refuse(400, `${name} is no topic of this subject`);
      }
      // A topic that was chosen before is taken over as it is. With a new object its chapterId
      // would change, and ids handed out earlier would no longer find it.
      const former = known.find((topic) => topic.boardClassSubjectChapterId === id);
      return former ?? { chapterId: randomUUID(), boardClassSubjectChapterId: id, name, subjectId: subject.id };
    });
    if (chosen.length === 0) refuse(400, 'Please add topics');
    // Topics of the other subjects come first and the chosen ones follow in the order sent.
    entry.topics = [...entry.topics.filter((topic) => topic.subjectId !== subject.id), ...chosen];
    return reply(context, 201);
  });

  app.post('/chapter/delete', signedIn, async (context) => {
    const id = required((await readFields(context)).id, 'id');
    // The request names just the topic, so all entries are searched; the school to check is known
    // only once the entry is found.
    const entry = entries.find(({ topics }) => topics.some(({ chapterId }) => chapterId === id));
    if (!entry) refuse(404, 'No such topic');
    schools.managed(context, entry.instituteId);
    entry.topics = entry.topics.filter(({ chapterId }) => chapterId !== id);
    return reply(context, 202);
  });

  const prefixOf = (context: Context) =>
    schools.profile(schools.find(context.req.query('instituteId'))).assignmentPrefix;
  app.get('/institute/get-assignment-prefix', signedIn, (context) => context.json(success(prefixOf(context))));

  app.put('/institute/update-assignment-prefix', signedIn, async (context) => {
    const { assignmentPrefix, id } = await readFields(context);
    const school = schools.profile(schools.managed(context, id, 'id'));
    if (!/^[A-Z]{3}$/.test(required(assignmentPrefix, 'assignmentPrefix'))) refuse(400, 'A prefix has three letters');
    // The form is checked first, so a malformed prefix gives 400 even where one is set. Sending
    // the present prefix again is refused as well.
    if (school.assignmentPrefix) refuse(409, 'The assessment prefix cannot be changed');
    people.change(school.userId, { assignmentPrefix });
    return reply(context, 202);
  });

  return {
    entryFor,
    /** Every school is as before it chose a prefix. */
    forgetPrefixes() {
      // An undefined prefix counts as not chosen in the update route, which then accepts a new
      // one.
      for (const { userId } of people.profiles.institute) people.change(userId, { assignmentPrefix: undefined });
    },
  };
}

/*
 * Registers read-only GET routes that report on the question bank, by school or by teacher. Each
 * route first picks its questions through `ofSchool` or `ofFaculty`, which also settle whether the
 * caller may see them, and then narrows, groups or counts that list. Nothing is stored here: the
 * figures are worked out from the bank again on each request.
 */
import type { Context, Hono } from 'hono';
import type { Members } from '../community/members';
import { answer, paged } from '../news/replies';
import { required } from '../requests';
import { type Faculty, nameOf } from '../school/faculty';
import type { Schools } from '../school/schools';
import type { Sessions } from '../sessions';
import type { Bank, BankQuestion, Try } from './bank';
import { classesOf, fitting, groupsOf, isClassAsked, subjectsOf } from './filters';

type Surroundings = { bank: Bank; members: Members; faculty: Faculty; schools: Schools };

/** What a school and its teachers have in the question bank. */
export function addSummaries(app: Hono, { bank, members, faculty, schools }: Surroundings, { signedIn }: Sessions) {
  /** The newest come first. */
  const ownOf = (school: string) => bank.ownOf(school).sort((one, other) => other.createTime - one.createTime);
  // The id in the query goes through `schools.managed` together with the caller's context, and the
  // bank is asked for the school that comes back.
  const ofSchool = (context: Context) => ownOf(schools.managed(context, context.req.query('instituteId')));

  /** Teachers see their own questions, and who runs the school sees everybody's. */
  function ofFaculty(context: Context) {
    const instituteId = context.req.query('instituteId');
    const facultyId = required(context.req.query('facultyId'), 'facultyId');
    // This has to come before `faculty.find`, because ALL is a word for the whole school and not
    // the id of a teacher.
    if (facultyId === 'ALL') return ofSchool(context);
    const { userId, instituteId: school } = faculty.find(facultyId);
    // One caller can stand for several people, so a match with any of them makes the questions
    // their own.
    const isOwn = members.actorsOf(context).some((each) => each.userId === userId);
    // Called for its check alone; the result is dropped.
    if (!isOwn) schools.managed(context, instituteId);
    // Teachers who ask for their own questions get those of the school in their faculty record,
    // whatever school the query names. Anyone else gets what the teacher wrote for the school they
    // asked about.
    return ownOf(isOwn ? school : schools.find(instituteId)).filter((each) => each.facultyId === userId);
  }

  // Gives each author once, in the order of first appearance. Questions without a `facultyId` add
  // nothing: the ids u1, none, u1 give one author.
  const authorsOf = (questions: BankQuestion[]) =>
    [...new Set(questions.flatMap(({ facultyId }) => facultyId ?? []))].map((userId) => ({
      userId,
      userName: nameOf(faculty.find(userId)),
    }));

  app.get('/recommend/questionbank/institute-wise-question-summary', signedIn, (context) => {
    const school = schools.find(context.req.query('instituteId'));
    const rows = groupsOf(fitting(context, ofSchool(context))).map(({ className, subjectName, questions }) => ({
      className,
      subjectName,
      facultyCount: authorsOf(questions).length,
      questionCount: questions.length,
      facultyDetailsSet: authorsOf(questions),
    }));
    // The download count covers the whole school. Filters and paging do not change it, unlike the
    // rows beside it.
    return answer(context, paged(context, rows), {
      downloadQuestionCount: bank.downloads.filter(({ instituteId }) => instituteId === school).length,
    });
  });

  app.get('/recommend/questionbank/institute-wise-question-summary-dropdown', signedIn, (context) => {
    // The list is not put through `fitting`, so the choices offered do not shrink when a filter is
    // set.
    const questions = ofSchool(context);
    // The pairs become one record with user ids as keys, such as { u1: 'Name' }, and the reply
    // wraps it in a list of one.
    const names = authorsOf(questions).map(({ userId, userName }) => [userId, userName]);
    return answer(context, [
      {
        classFilter: classesOf(questions),
        subjectFilter: subjectsOf(questions),
        facultyDetails: [Object.fromEntries(names)],
      },
    ]);
  });

  app.get('/recommend/questionbank/institute-wise-faculty-question-count', signedIn, (context) => {
    const questions = fitting(context, ofSchool(context));
    // Authors come from the questions that are left after filtering, so nobody is listed with a
    // count of zero. Questions without an author are in no row.
    const rows = authorsOf(questions).map(({ userId, userName }) => ({
      facultyName: userName,
      userId,
      questionCount: questions.filter(({ facultyId }) => facultyId === userId).length,
    }));
    return answer(context, paged(context, rows));
  });

  // Builds the record that the app gets for a question. Fields are named one by one, so others,
  // such as the author's id or the comment, stay out unless they are added here.
  function show({ id, classNames, attachment, ...question }: BankQuestion) {
    const tries = bank.tries.filter(({ questionId }) => questionId === id);
    // Counts people and not tries: tries by u1, u1 and u2 make an `attemptCount` of 3 and a
    // `globalCount` of 2.
    const readersOf = (list: Try[]) => new Set(list.map(({ userId }) => userId)).size;
    return {
      id,
      createTime: question.createTime,
      questionText: question.questionText,
      options: question.options,
      correctOption: question.correctOption,
      className: classNames[0],
      subjectName: question.subjectName,
      topicName: question.topicName,
      questionBankLevel: question.questionBankLevel,
      isGlobalVisible: question.isGlobalVisible,
      attachment: attachment?.attachmentUrl,
      /** Every try; then how many people of the school, and how many in all. */
      attemptCount: tries.length,
      instituteCount: readersOf(tries.filter((each) => each.instituteId === question.instituteId)),
      globalCount: readersOf(tries),
    };
  }

  // Paging comes before `show`, so the tries are searched just for the questions on the page.
  app.get('/recommend/questionbank/institute-faculty-question-details', signedIn, (context) =>
    answer(context, paged(context, fitting(context, ofFaculty(context))).map(show)),
  );

  app.get('/recommend/questionbank/get-faculty-question-summary', signedIn, (context) => {
    const rows = groupsOf(ofFaculty(context)).map(({ questions, ...group }) => ({
      ...group,
      questionCount: questions.length,
    }));
    return answer(context, paged(context, rows));
  });

  app.get('/recommend/questionbank/institute-faculty-question-details-dropdown', signedIn, (context) => {
    const questions = ofFaculty(context);
    // Only the subjects follow the chosen class. The classes come from the full list, so that
    // another one can still be picked.
    const asked = questions.filter((each) => isClassAsked(context, each));
    return answer(context, [{ all_class: classesOf(questions), subjectFilter: subjectsOf(asked) }]);
  });
}

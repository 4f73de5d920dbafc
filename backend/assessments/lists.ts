/*
 * Registers the lists that staff read: an author's assessments, a school's assessments, a school's
 * results, and the results of one assessment. Each route first settles whose data may be seen,
 * then narrows the book's records by the query and lets pageOf cut out a page and shape its
 * entries through the views. Results are joined from assessment, attempt and candidate on each
 * request, and nothing in the book is changed.
 */
import type { Context, Hono } from 'hono';
import { isGiven, pageOf } from '../community/lists';
import { success } from '../replies';
import { required } from '../requests';
import { type Faculty, nameOf } from '../school/faculty';
import type { Schools } from '../school/schools';
import type { Sessions } from '../sessions';
import type { Access } from './access';
import type { Assessment } from './assessment';
import type { Attempt, Book } from './book';
import type { Candidate, Candidates } from './candidates';
import { createViews } from './views';

type Parts = { book: Book; access: Access; candidates: Candidates; schools: Schools; faculty: Faculty };

/** "All" and "ALL" stand for no filter, as a value that is not there does. */
const isChosen = (value: string | undefined): value is string => isGiven(value) && value.toUpperCase() !== 'ALL';
/**
 * A missing search lets every name through. Otherwise part of the name is enough, whatever the
 * case: " ann " finds "Joanna".
 */
const has = (name: string, search: string | undefined) =>
  !isGiven(search) || name.toLowerCase().includes(search.trim().toLowerCase());

/** What teachers and schools see of their assessments, and of those who took them. */
export function addLists(app: Hono, { book, access, candidates, schools, faculty }: Parts, { signedIn }: Sessions) {
  const { assessments, appearedIn, attempts, find } = book;
  const views = createViews(book, faculty);

  /** The newest first. */
  const filtered = (context: Context, own: Assessment[]) => {
    // Both filters must hold when both are chosen. An assessment without a subject drops out as
    // soon as a subject is chosen, and one given to several classes needs only one that matches.
    const { studentClass, subjectId } = context.req.query();
    return own
      .filter(
        ({ assignedClassSections, subject }) =>
          (!isChosen(subjectId) || subject?.id === subjectId) &&
          (!isChosen(studentClass) || assignedClassSections.some((each) => each.studentClass === studentClass)),
      )
      .sort((one, other) => other.createTime - one.createTime);
  };

  app.get('/assignment/list', signedIn, (context) => {
    // The school found here is not used further; the list depends on the author alone.
    schools.find(context.req.query('instituteId'));
    // The facultyId from the query is only a request. The id that access.author returns decides
    // whose assessments are listed.
    const { id } = access.author(context, context.req.query('facultyId'));
    const own = assessments.filter(({ facultyId }) => facultyId === id);
    return context.json(success(pageOf(context, filtered(context, own), views.listed)));
  });

  app.get('/assignment/institute/list', signedIn, (context) => {
    const school = schools.managed(context, context.req.query('instituteId'));
    const { facultyName } = context.req.query();
    // The teacher's name is looked up for each assessment, since the assessment itself holds only
    // the id.
    const own = assessments.filter(
      ({ instituteId, facultyId }) => instituteId === school && has(nameOf(faculty.find(facultyId)), facultyName),
    );
    return context.json(success(pageOf(context, filtered(context, own), views.listed)));
  });

  type Row = { assessment: Assessment; attempt: Attempt; candidate: Candidate };
  // One row for each attempt at the assessment. An attempt whose candidate cannot be found is left
  // out, so there can be fewer rows than attempts.
  const rowsOf = (assessment: Assessment): Row[] =>
    appearedIn(assessment).flatMap((attempt) => {
      const candidate = candidates.find(attempt.userId);
      return candidate ? { assessment, attempt, candidate } : [];
    });
  const show = ({ assessment, attempt, candidate }: Row) => views.result(assessment, attempt, candidate);

  /** All results of a school, the newest first. */
  app.get('/assignment/institute/student/list', signedIn, (context) => {
    const school = schools.managed(context, context.req.query('instituteId'));
    const { username } = context.req.query();
    // Age is read from the position in the book's attempts, not from a time, so new attempts must
    // be appended at the end. indexOf compares by identity and therefore needs the very objects
    // that the book holds.
    const rows = assessments
      .filter(({ instituteId }) => instituteId === school)
      .flatMap(rowsOf)
      .filter(({ candidate }) => has(candidate.username, username))
      .sort((one, other) => attempts.indexOf(other.attempt) - attempts.indexOf(one.attempt));
    return context.json(success(pageOf(context, rows, show)));
  });

  app.get('/assignment/student/list_assignment_wise', signedIn, (context) => {
    const { assignmentId, instituteId, studentClass, username } = context.req.query();
    required(instituteId, 'instituteId');
    const assessment = find(assignmentId);
    // The right to look is checked against the school of the assessment, not against the
    // instituteId that was sent.
    access.checkStaff(context, assessment.instituteId);
    // Here studentClass is compared with the candidate's own class, while the lists of assessments
    // compare it with the classes assigned. The rows stay in the order in which appearedIn gives
    // them.
    const rows = rowsOf(assessment).filter(
      ({ candidate }) =>
        has(candidate.username, username) && (!isChosen(studentClass) || candidate.studentClass === studentClass),
    );
    return context.json(success(pageOf(context, rows, show)));
  });
}

/*
 * Registers the routes through which students list, take and look back on assessments, all working
 * on the attempts in the shared book. Initiate has the book store an attempt and returns its id;
 * while that attempt has no submitTime its questions can be fetched, and save then fills in
 * answers and submitTime under the same id. Solutions follow once the status is COMPLETED. The
 * steps after a refuse count on it not returning, so the checks have to stay ahead of the changes
 * they guard.
 */
import { isDeepStrictEqual } from 'node:util';
import type { Context, Hono } from 'hono';
import { isGiven, pageOf } from '../community/lists';
import { answer } from '../news/replies';
import { refuse, reply, success } from '../replies';
import { readFields, readRecord, required } from '../requests';
import type { Faculty } from '../school/faculty';
import type { Schools } from '../school/schools';
import type { Sessions } from '../sessions';
import { numberIn, recordsIn, textIn } from '../values';
import type { Access } from './access';
import { type Assessment, isFor } from './assessment';
import type { Book } from './book';
import type { Answers } from './marking';
import { createViews } from './views';

type Parts = { book: Book; access: Access; schools: Schools; faculty: Faculty };

/**
 * The place in this list is the rank in sorted. A state that is missing here would get -1 from
 * indexOf and come before LIVE.
 */
const order = ['LIVE', 'SCHEDULE', 'COMPLETED'];

/** What a student sees, and taking an assessment: once, and in time. */
export function addAttempts(app: Hono, { book, access, schools, faculty }: Parts, { signedIn }: Sessions) {
  const { assessments, attempts, attemptOf, clock, find, status } = book;
  const views = createViews(book, faculty);
  // One flag in memory for the whole app, whichever school is asked about. It starts as false, and
  // requireFaces can only turn it on.
  let requiresFaces = false;

  /** What can be taken first, then what is to come, then what is over, from the newest on. */
  const sorted = (list: Assessment[]) =>
    [...list].sort((one, other) => {
      const [state, otherState] = [status(one), status(other)];
      if (state !== otherState) return order.indexOf(state) - order.indexOf(otherState);
      // Of two that are over, with end dates 200 and 300, the one with 300 comes first; of two
      // with another state, the one that starts earlier does.
      return state === 'COMPLETED' ? other.endDate - one.endDate : one.startTime - other.startTime;
    });

  /** Who has left the school still sees what they took. */
  const list = (isCurrent: boolean) => (context: Context) => {
    const { instituteId, subjectId, userId } = context.req.query();
    const school = schools.find(instituteId);
    const candidate = access.candidate(context, userId);
    const isAll = !isGiven(subjectId) || subjectId.toUpperCase() === 'ALL';
    // Drafts have no code and stay out. An attempt is enough to keep an assessment here, even one
    // that was begun and never submitted or whose classes have changed since; only the current
    // list adds what is set for the student but not taken.
    const own = assessments.filter(
      (each) =>
        each.code &&
        each.instituteId === school &&
        (attemptOf(each, candidate.userId) || (isCurrent && isFor(each, candidate))) &&
        (isAll || each.subject?.id === subjectId),
    );
    return context.json(success(pageOf(context, sorted(own), (each) => views.forCandidate(each, candidate))));
  };
  app.get('/assignment/student/list', signedIn, list(true));
  app.get('/assignment/inactive/student/list', signedIn, list(false));

  /** The one that closes next, of those that wait for the student. */
  app.get('/assignment/get_recommended', signedIn, (context) => {
    const { instituteId, userId } = context.req.query();
    const school = schools.find(instituteId);
    const candidate = access.candidate(context, userId);
    // An unfinished attempt rules an assessment out as well. The sort works on the filtered copy,
    // so the order in the book stays as it is, and with nothing left next is undefined and the
    // reply is an empty object.
    const [next] = assessments
      .filter((each) => each.instituteId === school && isFor(each, candidate) && status(each) === 'LIVE')
      .filter((each) => !attemptOf(each, candidate.userId))
      .sort((one, other) => one.endDate - other.endDate);
    return context.json(success(next ? views.forCandidate(next, candidate) : {}));
  });

  app.get('/subscription/institute/face-recognition-status', signedIn, (context) => {
    schools.find(context.req.query('instituteId'));
    return context.json(success(requiresFaces));
  });
  /** Students who have filled in their profile have shown their face, too. */
  app.get('/recommend/users/user-image-verification-status', signedIn, (context) => {
    const { userId } = access.candidate(context, context.req.query('userId'));
    return answer(context, userId === 'user-mira');
  });

  app.post('/assignment/submit/initiate', signedIn, async (context) => {
    const { assignmentId, instituteId, userId } = await readFields(context);
    const candidate = access.candidate(context, userId);
    const assessment = find(assignmentId);
    const school = schools.find(instituteId);
    if (assessment.instituteId !== school || !isFor(assessment, candidate)) {
      refuse(403, 'This assessment is not for the student');
    }
    if (status(assessment) !== 'LIVE') refuse(409, 'This assessment is not open');
    // The id that goes back is the assignmentSubmitId that save asks for. A second start is
    // refused inside begin, which looks and stores without waiting in between, so two requests at
    // once cannot both get an attempt.
    return reply(context, 201, book.begin(assessment, candidate.userId).id);
  });

  /** Only for those who have begun, and without the answers. */
  app.get('/assignment/question_list_for_student', signedIn, (context) => {
    const assessment = find(context.req.query('assignmentId'));
    // The request names no student, so one open attempt among the user's own candidates is enough.
    // After submitting, the questions are closed again here.
    const isOpen = access.ownCandidates(context).some((userId) => {
      const attempt = attemptOf(assessment, userId);
      return attempt && !attempt.submitTime;
    });
    if (!isOpen) refuse(403, 'This assessment has not been started');
    // The fields are picked by name so that correctOption and comment stay on the server.
    // Spreading the question would send them along.
    return context.json(
      success(assessment.questions.map(({ id, questionText, options }) => ({ id, questionText, options }))),
    );
  });

  // Turns the sent list into option ids by question id, refusing the whole list for one unknown
  // question or option. If a question comes twice the last one counts: q1 with 2 and then q1 with
  // 3 gives { q1: 3 }. A skipped question has no entry.
  const readAnswers = (sent: unknown, { questions }: Assessment): Answers =>
    Object.fromEntries(
      recordsIn(sent).map(({ questionId, option }) => {
        const question = questions.find(({ id }) => id === textIn(questionId)) ?? refuse(400, 'No such question');
        const chosen = question.options.find(({ id }) => id === numberIn(option)) ?? refuse(400, 'No such option');
        return [question.id, chosen.id];
      }),
    );

  app.post('/assignment/submit/save', signedIn, async (context) => {
    const { userId, assignmentId, assignmentSubmitId, questionAttempt } = await readRecord(context);
    const candidate = access.candidate(context, textIn(userId));
    const assessment = find(textIn(assignmentId));
    const id = required(textIn(assignmentSubmitId), 'assignmentSubmitId');
    const attempt = attempts.find((each) => each.id === id && each.userId === candidate.userId);
    // Covers a missing attempt, too, since undefined never equals the id. The user id was part of
    // the search, so the attempt of another student is not found either.
    if (attempt?.assessmentId !== assessment.id) refuse(404, 'This assessment has not been started');
    // An empty list is fine and hands in the assessment with all questions skipped; only something
    // that is no list is refused.
    if (!Array.isArray(questionAttempt)) refuse(400, 'questionAttempt is missing');
    const answers = readAnswers(questionAttempt, assessment);
    // This comes before the check of the time, so that a repeated request is still confirmed when
    // the time has run out. The comparison ignores the order in which the questions were sent.
    if (attempt.submitTime) {
      // The reply to the first one may have been lost on its way.
      return isDeepStrictEqual(answers, attempt.answers) ? reply(context, 202) : refuse(409, 'Already submitted');
    }
    // Begun at 10:00 with 30 minutes and an end at 10:10, answers are taken until 10:35, grace
    // included. With an end at 11:00 they are taken until 11:00.
    if (book.isOver(assessment, attempt)) refuse(409, 'The time for this assessment is over');
    Object.assign(attempt, { answers, submitTime: clock.now() });
    return reply(context, 202);
  });

  /** The solutions come out when nobody can take the assessment any more. */
  app.get('/assignment/completed_question_list_for_student', signedIn, (context) => {
    const userId = required(context.req.query('userId'), 'userId');
    const assessment = find(context.req.query('assignmentId'));
    const isOwn = access.isOwn(context, userId);
    if (!isOwn) access.checkStaff(context, assessment.instituteId);
    if (status(assessment) !== 'COMPLETED') refuse(409, 'This assessment is not over yet');
    const attempt = attemptOf(assessment, userId);
    // Someone who began but never submitted counts as absent and gets null for each userOption.
    // For a submitted { q1: 2 }, q1 shows 2, and an unanswered q2 shows the value of skipped.
    const appeared = Boolean(attempt?.submitTime);
    // The student's own pages know a skipped question by 0, the teachers' by -1.
    const skipped = isOwn ? 0 : -1;
    return context.json(
      success(
        assessment.questions.map((question) => ({
          ...question,
          appeared,
          userOption: appeared ? (attempt?.answers[question.id] ?? skipped) : null,
        })),
      ),
    );
  });

  return {
    /** The school wants to see faces during assessments, which the app cannot offer. */
    requireFaces() {
      requiresFaces = true;
    },
  };
}

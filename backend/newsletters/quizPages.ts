/*
 * Serves the quiz of a newsletter from both sides: readers fetch the questions and hand in their
 * answers once, and schools list the attempts and open a single one. Each handler first finds the
 * issue, then settles on whose behalf the request acts, and only then reads or stores anything.
 * The rules and the marking come from the quiz, while the attempts are kept by the issues. Marks
 * are not stored but worked out anew from the answers for each response.
 */
import type { Hono } from 'hono';
import type { Candidates } from '../assessments/candidates';
import { isGiven, pageOf } from '../community/lists';
import { refuse, reply, success } from '../replies';
import { readRecord } from '../requests';
import type { Schools } from '../school/schools';
import type { Sessions } from '../sessions';
import { recordsIn } from '../values';
import type { Access } from './access';
import type { Attempt, Issue, Issues } from './issues';
import type { Quiz } from './quiz';

type Surroundings = { issues: Issues; quiz: Quiz; candidates: Candidates; schools: Schools; access: Access };

/** Answering the questions of a newsletter, and seeing who has. */
export function addQuizPages(app: Hono, books: Surroundings, { signedIn }: Sessions) {
  const { issues, quiz, candidates, schools, access } = books;
  const findIssue = (id: unknown) =>
    issues.catchUp().find((each) => each.id === id) ?? refuse(404, 'No such newsletter');

  /** The announcements and birthday wishes come with it. */
  app.get('/daily-news/get/qna/data', signedIn, (context) => {
    const issue = issues.find(context.req.query('slug'));
    const reader = access.reader(context, issue.instituteId);
    // With an attempt, the entry also carries the reader's answers and marks. The quiz then still
    // counts as applicable, although mayAnswer has become false, so the result can be shown after
    // the closing time too.
    const attempt = issues.attemptOf(issue, reader.userId);
    const entry = {
      entityId: issue.id,
      attempted: Boolean(attempt),
      qnaApplicable: Boolean(attempt) || quiz.mayAnswer(issue, reader),
      question: quiz.questionsOf(issue),
      attemptedQuestion: attempt ? quiz.answered(issue, attempt.answers) : [],
      marks: attempt && quiz.mark(issue, attempt.answers),
      announcements: issue.announcements,
      birthdayWishesMessage: issue.birthdayWishesMessage,
      birthdayWishes: quiz.birthdaysIn(issue).map(({ userId, username, studentClass, attachment }) => ({
        candidateId: userId,
        username,
        studentClass,
        attachment: attachment ?? undefined,
      })),
    };
    return context.json(success(entry));
  });

  app.post('/entity/submit/save', signedIn, async (context) => {
    const { userId, entityId, instituteId, questionAttempt } = await readRecord(context);
    const issue = findIssue(entityId);
    // The school named in the request must be the one that issued the newsletter.
    if (schools.find(instituteId?.toString()) !== issue.instituteId) refuse(400, 'This is not the school’s newsletter');
    const reader = access.reader(context, issue.instituteId, userId?.toString());
    // Comes before mayAnswer, which is false for an earlier attempt as well: the other way round,
    // a second submission would get the 403 and never this 409.
    if (issues.attemptOf(issue, reader.userId)) refuse(409, 'You have answered these questions before');
    if (!quiz.mayAnswer(issue, reader)) refuse(403, 'These questions are not for you to answer');
    const questions = quiz.questionsOf(issue);
    // Turns each record into a pair of question id and option id, both taken from the issue's own
    // questions, so an unknown id refuses the whole submission. If a question comes twice,
    // Object.fromEntries keeps the later option.
    const answers = recordsIn(questionAttempt).map(({ questionId, option }) => {
      const question = questions.find(({ id }) => id === questionId) ?? refuse(400, 'No such question');
      const chosen = question.options.find(({ id }) => id === option) ?? refuse(400, 'No such option');
      return [question.id, chosen.id];
    });
    // Single questions may be left out and count as skipped, but an empty attempt is refused, as
    // it would use up the reader's only one.
    if (answers.length === 0) refuse(400, 'There are no answers');
    issues.submit(issue, reader.userId, Object.fromEntries(answers));
    return reply(context, 202);
  });

  // One line of the school's list. The spread brings right, wrong and skipped, and marks repeats
  // the number of right ones. The percentage is taken of all articles, one question each, so
  // skipped questions lower it: 3 right out of 4 articles give 75.
  function rowOf(issue: Issue, { id, userId, answers }: Attempt) {
    // The pupil may be gone from the candidates. The row then stays, without name and class.
    const candidate = candidates.find(userId);
    const marks = quiz.mark(issue, answers);
    return {
      id,
      userId,
      username: candidate?.username,
      attachment: candidate?.attachment ?? undefined,
      studentClass: candidate?.studentClass,
      zentroviaId: candidate?.zentroviaId,
      ...marks,
      marks: marks.right,
      percent: (100 * marks.right) / issue.articles.length,
    };
  }

  app.get('/entity/submit/list', signedIn, (context) => {
    const { instituteId, assemblyNewsId, studentClass, username } = context.req.query();
    const school = schools.managed(context, instituteId);
    const issue = findIssue(assemblyNewsId);
    if (issue.instituteId !== school) refuse(403, 'This is not your newsletter');
    // The filters work on finished rows because name and class come from the candidate, not from
    // the attempt. A class of ALL lets everybody through, and a name matches by any part of it,
    // whatever its case.
    const rows = issues
      .attemptsAt(issue)
      .map((attempt) => rowOf(issue, attempt))
      .filter((row) => !isGiven(studentClass) || studentClass === 'ALL' || row.studentClass === studentClass)
      .filter((row) => !isGiven(username) || row.username?.toLowerCase().includes(username.trim().toLowerCase()));
    return context.json(success(pageOf(context, rows, (row) => row)));
  });

  /** `entityId` is the attempt's, as the list gives it. */
  app.get('/daily-news/questions', signedIn, (context) => {
    const { entityId, userId } = context.req.query();
    // Both the attempt's id and its owner's must match.
    const attempt = issues.attempts.find((each) => each.id === entityId && each.userId === userId);
    if (!attempt) refuse(404, 'Nobody has answered like this');
    const issue = findIssue(attempt.issueId);
    // Can only be asked now, since the attempt leads to the issue and the issue to its school.
    schools.managed(context, issue.instituteId);
    return context.json(success(quiz.answered(issue, attempt.answers)));
  });
}

/*
 * Decides who may answer the questions of a newsletter issue and how the answers count. The
 * questions are made from the articles once per issue object and kept in memory, so showing and
 * marking work on the same list. Attempts are kept by the issues, and are looked up here to tell
 * whether a reader has already answered.
 */
import type { Question } from '../assessments/assessment';
import type { Candidate } from '../assessments/candidates';
import type { NewsQuestions } from '../assessments/newsQuestions';
import type { Member } from '../community/members';
import type { Birthdays } from './birthdays';
import type { Answers, Issue, Issues } from './issues';

/**
 * Fourteen days in milliseconds, counted from the issue's createTime.
 */
const OPEN_FOR = 14 * 24 * 60 * 60 * 1000;

export type Quiz = ReturnType<typeof createQuiz>;

/** The questions of each issue: one about every article. */
export function createQuiz(issues: Issues, birthdays: Birthdays, news: NewsQuestions) {
  const isFor = (issue: Issue, { type, studentClass = '' }: Member) =>
    type === 'CANDIDATE' && issue.studentClass.includes(studentClass);
  const isOver = ({ createTime }: Issue) => Date.now() > createTime + OPEN_FOR;

  const known = new Map<Issue, Question[]>();
  function questionsOf(issue: Issue) {
    // An issue without qna gets an empty list, which is kept like any other. The key is the issue
    // object itself, so a copy with the same id would get a list of its own.
    const questions = known.get(issue) ?? (issue.qna ? issue.articles.map(news.toQuestion) : []);
    known.set(issue, questions);
    return questions;
  }

  return {
    questionsOf,
    mayAnswer: (issue: Issue, reader: Member) =>
      issue.qna && isFor(issue, reader) && !isOver(issue) && !issues.attemptOf(issue, reader.userId),
    /** None where there is nothing for this reader to answer. */
    statusFor(issue: Issue, reader: Member) {
      if (!issue.qna || !isFor(issue, reader)) return undefined;
      // Asked before the closing time, so an answered issue stays SUBMITTED after its fourteen
      // days.
      if (issues.attemptOf(issue, reader.userId)) return 'SUBMITTED';
      return isOver(issue) ? 'NOT_ATTEMPTED' : 'INITIAL';
    },
    answered: (issue: Issue, answers: Answers) =>
      questionsOf(issue).map((question) => {
        // A question left out gets null here, and so counts as not answered correctly.
        const userOption = answers[question.id] ?? null;
        return { ...question, userOption, userAnswer: userOption === question.correctOption };
      }),
    mark(issue: Issue, answers: Answers) {
      const questions = questionsOf(issue);
      const right = questions.filter(({ id, correctOption }) => answers[id] === correctOption).length;
      // What is neither right nor skipped is wrong: of 5 questions with 3 right and 1 left out, 5
      // - 3 - 1 leaves 1.
      const skipped = questions.filter(({ id }) => answers[id] === undefined).length;
      return { right, wrong: questions.length - right - skipped, skipped };
    },
    birthdaysIn: ({ instituteId, birthdays: ids }: Issue): Candidate[] =>
      birthdays.pupils(instituteId).filter(({ userId }) => ids.includes(userId)),
  };
}

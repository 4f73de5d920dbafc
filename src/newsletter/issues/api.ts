/*
 * Holds the requests for newsletter issues: their list, their articles, the questions and extras
 * beside them, and the results of those who answered. Each pairs a function that builds the
 * request with one that turns the answer into the records the screens use. The readers fill gaps
 * on the way, so that screens need not check for absent flags, counts or lists.
 */
import { readQuestions } from '@/assessment/results/api';
import type { AppearedRow, AttemptedQuestion } from '@/assessment/results/records';
import { ask, askForAny } from '@/core/api/ask';
import { contentOf, listIn, readList, readPlainList, readRecord, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { readArticles } from '@/core/records/articles';
import type { Announcement } from '../config/records';
import type { BirthdayWish, DailyNewsItem, QnaEntry } from './records';

type IssueFilter = {
  instituteId: string | undefined;
  userId: string | undefined;
  fromDate: number;
  toDate: number;
  /** An empty text is every class. */
  studentClass: string;
};

/**
 * `studentClass` is turned into a list of texts for each issue, whatever else the issue carries.
 */
export const getDailyNewsList = askForAny(
  (filter: IssueFilter) => ({ url: Apis.GetDailyNewsList(filter), credentials: true }),
  (contents) =>
    readList<DailyNewsItem>(contentOf(contents), ({ id }) => id, ['studentClass']).map((issue) => ({
      ...issue,
      studentClass: readTexts(listIn(issue.studentClass)),
    })),
);

/** The articles of an issue. */
export const getDailyNews = ask(
  (slug: string | undefined) => ({ url: Apis.GetDailyNews(slug), credentials: true }),
  readArticles,
);

/** An option below 0 was never chosen. */
const readAnswers = (contents: unknown) =>
  readQuestions<AttemptedQuestion>(contents).map(({ userOption = -1, ...question }) =>
    userOption < 0 ? question : { ...question, userOption },
  );

/**
 * As the backend sends it: fresh questions and answered ones come under separate names, and
 * `readEntry` makes one `questions` list of them.
 */
type StoredEntry = Partial<Omit<QnaEntry, 'questions'>> & { question?: unknown; attemptedQuestion?: unknown };

/** Null when the issue has nothing besides its articles. */
function readEntry(contents: unknown): QnaEntry | null {
  const entry = readRecord<StoredEntry>(contents);
  // An object without keys counts as nothing too, so callers have one case to check.
  if (!entry || Object.keys(entry).length === 0) return null;
  const { question, attemptedQuestion, ...rest } = entry;
  // Only a real `true` counts; an absent flag or a text does not.
  const attempted = entry.attempted === true;
  // `rest` comes first so that the checked fields below replace the raw ones. With `attempted`
  // true the questions come from `attemptedQuestion`, otherwise from `question`. There a
  // `userOption` of -1 is dropped, while 0, the first option, stays.
  return {
    ...rest,
    entityId: entry.entityId ?? '',
    attempted,
    qnaApplicable: entry.qnaApplicable === true,
    questions: readAnswers(listIn(attempted ? attemptedQuestion : question)),
    birthdayWishes: readList<BirthdayWish>(listIn(entry.birthdayWishes), ({ candidateId }) => candidateId, [
      'attachment',
    ]),
    announcements: readPlainList<Announcement>(listIn(entry.announcements), ({ title, message }) => title || message),
  };
}

export const getQNA = ask(
  (request: { slug: string | undefined; userId: string | undefined }) => ({
    url: Apis.GetQNA(request),
    credentials: true,
  }),
  readEntry,
);

type QnaSubmission = {
  userId: string | undefined;
  entityId: string;
  instituteId: string | undefined;
  /** Only what was answered. */
  questionAttempt: { questionId: string; option: number }[];
};

/**
 * The answer expected here is 202, not the usual 200.
 */
export const submitQNA = ask((submission: QnaSubmission) => ({
  method: 'POST',
  url: Apis.SubmitQNA,
  success: 202,
  body: submission,
  credentials: true,
}));

type AttemptSearch = {
  instituteId: string | undefined;
  assemblyNewsId: string | undefined;
  username: string | undefined;
  studentClass: string | undefined;
};

/**
 * Spread beneath each row, so a count the row lacks becomes 0: a row with only `right: 3` ends up
 * with 3 right, 0 wrong, 0 skipped and 0 marks.
 */
const nothingCounted = { right: 0, wrong: 0, skipped: 0, marks: 0 };

/** The first hundred who answered the questions of an issue. */
export const getQnaAppearedList = askForAny(
  (search: AttemptSearch) => ({ url: Apis.GetQnaAppearedList(search), credentials: true }),
  (contents) =>
    readList<AppearedRow>(contentOf(contents), ({ id }) => id, ['attachment']).map((row) => ({
      ...nothingCounted,
      ...row,
      assignmentSubmitId: `${row.id} ${row.userId}`,
    })),
);

/** How one candidate answered. `entityId` is the attempt's. */
export const getNewsletterAppearedDetails = ask(
  (attempt: { entityId: string; userId: string | undefined }) => ({
    url: Apis.GetNewsletterAppearedDetails(attempt),
    credentials: true,
  }),
  readAnswers,
);

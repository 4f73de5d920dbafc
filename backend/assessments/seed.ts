/*
 * Fills an empty book with demonstration data. Entries become assessments whose times are set
 * relative to the book's clock, with questions from the library or, where there is no subject,
 * from the news. Handouts are attached next, and finally attempts are made up for the assessments
 * that are live or completed. Nothing is random: choices follow from positions and counts, so the
 * same data gives the same answers.
 */
import { accounts } from '../data/accounts';
import { type AssessmentData, assessmentData, takenByAccounts } from '../data/assessments/assessments';
import type { Files } from '../files';
import { refuse } from '../replies';
import type { Curriculum } from '../school/curriculum';
import { findSubject } from '../school/fields';
import { type Assessment, isFor, type Question, timePartsOf } from './assessment';
import type { Book } from './book';
import type { Candidates } from './candidates';
import { uploadHandouts } from './handouts';
import { libraryQuestions } from './library';
import type { NewsQuestions } from './newsQuestions';
import { defaultRegistration } from './registration';

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;

/**
 * Midnight in the server's own time zone.
 */
const midnight = (time: number) => new Date(time).setHours(0, 0, 0, 0);

type Sources = { curriculum: Curriculum; news: NewsQuestions; candidates: Candidates; files: Files };

/** Without topics of its own, an assessment is about the first ones of which the library knows something. */
function questionsFor({ subject, topics, questions, id }: AssessmentData, taught: string[]): Question[] {
  const name = findSubject(`subject-${subject}`).name;
  const asked = topics ?? taught;
  // Subject and topic must both match by name, and the questions are taken in library order. Two
  // assessments on the same topics therefore begin with the same questions.
  const fitting = libraryQuestions.filter((each) => each.subject === name && asked.includes(each.topic));
  if (fitting.length < questions) refuse(500, `The library has too few questions for ${id}`);
  return fitting.slice(0, questions).map(({ subject: _, topic: __, ...question }) => question);
}

/**
 * In the data, starts and ends are minutes from now, and negative ones lie in the past.
 */
function fromData(data: AssessmentData, index: number, now: number, curriculum: Curriculum, news: NewsQuestions) {
  const { id, author, classes, subject, categories = [], starts, ends, duration = 0, marks = [1] } = data;
  const instituteId = accounts.institute.user.id;
  // Only the first class named decides which topics are known, even if the assessment goes to
  // several classes.
  const [firstClass = ''] = Object.keys(classes);
  const known = (curriculum.entryFor(instituteId, firstClass)?.topics ?? []).filter(
    (topic) => topic.subjectId === `subject-${subject}`,
  );
  // Marks are listed as right, wrong, skipped. [4, 1] gives 4 for a right answer and takes 1 for a
  // wrong one; a single number such as [1] leaves negative marking off.
  const [correctAnswer, wrongAnswer = 0, skippedAnswer = 0] = marks;
  const isNegative = marks.length > 1;
  // Cut down to the full minute: at 10:07:42, a start of -90 gives 08:37:00. Without a start it is
  // 0, which stands for not set.
  const startTime = starts === undefined ? 0 : Math.floor((now + starts * MINUTE) / MINUTE) * MINUTE;
  const articles = subject ? [] : news.newest(categories, now - 60 * DAY, now).slice(0, data.questions);
  const topics = data.topics ?? known.map(({ name }) => name);
  // The creation time lies index + 2 hours before the start, or before now if the start is unset
  // or still to come. The first entry, begun at 10:00, was thus created at 08:00. Drafts get no
  // code but still use up a number, as codes follow the index.
  const assessment: Assessment = {
    id,
    instituteId,
    facultyId: author,
    code: data.isDraft ? undefined : `${accounts.institute.user.assignmentPrefix}${1001 + index}`,
    createTime: Math.min(startTime || now, now) - (index + 2) * 60 * MINUTE,
    assignedClassSections: Object.entries(classes).map(([studentClass, sections]) => ({
      studentClass,
      sectionType: sections.split(' '),
    })),
    subject: subject ? findSubject(`subject-${subject}`) : undefined,
    topics: subject
      ? topics.map((name) => ({ id: known.find((topic) => topic.name === name)?.chapterId ?? `topic-${name}`, name }))
      : [],
    categories,
    startTime,
    startDate: startTime && midnight(startTime),
    endDate: ends === undefined ? 0 : now + ends * MINUTE,
    duration: timePartsOf(duration),
    marks: {
      correctAnswer,
      wrongAnswerConfiguration: isNegative,
      wrongAnswer,
      skippedAnswerConfiguration: isNegative,
      skippedAnswer,
    },
    questions: subject ? questionsFor(data, topics) : articles.map(news.toQuestion),
    registration: defaultRegistration,
    news: subject
      ? undefined
      : {
          articleIds: articles.map(({ _id }) => _id),
          recommendedArticleIds: articles.map(({ _id }) => _id),
          startDate: midnight(now - 60 * DAY),
          endDate: now,
        },
  };
  return assessment;
}

/** Some know much, some little, and some leave a question out. */
function answerLike(place: number, { questions }: Assessment) {
  return Object.fromEntries(
    questions.flatMap(({ id, correctOption, options }, index) => {
      // Place 12 knows little, as luck must be below 3 + 0. Its first question has luck 372 % 10 =
      // 2 and is right, the second has 9 and is skipped, the third has 6 and is wrong.
      const luck = (place * 31 + index * 17) % 10;
      if (luck === 9) return [];
      const isRight = luck < 3 + (place % 6);
      // A wrong answer is the option after the right one, going round from the last to the first:
      // 4 of 4 becomes 1. This relies on option ids that run from 1 without gaps.
      return [[id, isRight ? correctOption : (correctOption % options.length) + 1]];
    }),
  );
}

/** Fills the book: the assessments, and what the students made of them. */
export function seed(book: Book, { curriculum, news, candidates, files }: Sources) {
  const now = book.clock.now();
  book.assessments.push(...assessmentData.map((data, index) => fromData(data, index, now, curriculum, news)));
  const handoutFor = uploadHandouts(files);
  // Question objects are changed in place, so this works only once the assessments are in the
  // book.
  for (const { questions, subject } of book.assessments) {
    // Those from the news have their pictures.
    if (subject) for (const question of questions) question.attachment = handoutFor(question.questionText);
  }
  const withAccount = [accounts.candidate, accounts.sibling].flatMap(({ user }) => candidates.find(user.userId) ?? []);
  for (const assessment of book.assessments) {
    const status = book.status(assessment);
    // Drafts and assessments still to come have no attempts.
    if (status !== 'LIVE' && status !== 'COMPLETED') continue;
    const classmates = candidates.others.filter((each) => isFor(assessment, each));
    // Few have begun with one that is still open.
    const taking = classmates.filter((_, index) => (status === 'LIVE' ? index % 4 === 1 : index % 7 !== 3));
    // The candidates with accounts join only the assessments listed for them, and only if they
    // belong to the classes.
    if (takenByAccounts.includes(assessment.id)) taking.push(...withAccount.filter((each) => isFor(assessment, each)));
    for (const [index, { userId }] of taking.entries()) {
      // Adding the number of questions shifts the places, so that the same student does not do
      // equally well in papers of different length.
      const place = index + assessment.questions.length;
      const startTime = assessment.startTime + (5 + index * 2) * MINUTE;
      const seconds = (assessment.duration.hours * 60 + assessment.duration.minutes) * 60;
      // Between 40 and 90 percent of the allowed time is used. For 30 minutes and place 12 the
      // share is 0.4 + 7 / 20 = 0.75, so the attempt is handed in after 1350 seconds. The order of
      // these pushes is the order of age for the lists of results.
      book.attempts.push({
        id: `attempt-${assessment.id}-${userId}`,
        assessmentId: assessment.id,
        userId,
        startTime,
        submitTime: startTime + Math.round(seconds * (0.4 + ((place * 7) % 11) / 20)) * 1000,
        answers: answerLike(place, assessment),
      });
    }
  }
}

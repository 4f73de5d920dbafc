/*
 * Turns the untyped form of an assessment into content and refuses what cannot be stored. Checking
 * has two stages: readContent applies the rules that drafts have to meet as well, and
 * checkComplete adds those for publishing. The small readers each handle one part of the form and
 * are put together in readContent. Nothing is stored or changed here, so a refusal has no effect
 * on a former assessment.
 */
import { randomUUID } from 'node:crypto';
import { refuse } from '../replies';
import type { Entry } from '../school/curriculum';
import type { FacultyMember } from '../school/faculty';
import { findSubject } from '../school/fields';
import { numberIn, recordIn, recordsIn, textIn, textsIn } from '../values';
import { type Assessment, type AssessmentContent, type Marks, type Question, secondsOf } from './assessment';
import { checkRegistration, type FindFile, readRegistration } from './registration';

type Sent = Record<string, unknown>;

/** Only classes that the teacher has, each once. An assessment keeps those that it was set for. */
function readClasses(value: unknown, { classSectionSubjectList }: FacultyMember, former: Assessment | undefined) {
  // Without the classes of the former assessment, a teacher who has since lost a class could not
  // save a change to it any more.
  const known = [...classSectionSubjectList, ...(former?.assignedClassSections ?? [])];
  const classes = recordsIn(value).map((sent) => {
    const studentClass = textIn(sent.studentClass);
    // A teacher may have a class in several entries, so the sections of all of them are joined:
    // entries with A and with B allow both letters.
    const sections = known.filter((each) => each.studentClass === studentClass).flatMap((each) => each.sectionType);
    if (sections.length === 0) refuse(400, 'The teacher does not have this class');
    const letters = textsIn(sent.sectionType);
    if (letters.length === 0) refuse(400, 'Please select section');
    if (!letters.every((each) => sections.includes(each))) refuse(400, 'No such section');
    return { studentClass, sectionType: letters };
  });
  if (classes.length === 0) refuse(400, 'Please select class');
  // A set keeps each class once, so classes 9, 9 and 10 give a size of 2 against a length of 3 and
  // are refused.
  if (new Set(classes.map(({ studentClass }) => studentClass)).size < classes.length)
    refuse(400, 'A class comes twice');
  return classes;
}

function readQuestion(sent: Sent, findFile: FindFile): Question {
  // Ids are given by position from 1 on, whatever the form sent, and correctOption refers to them:
  // 2 is the second option. Saved answers hold these ids as well, so starting from another number
  // would break the marking and the paper.
  const options = recordsIn(sent.options).map(({ question }, index) => ({ id: index + 1, question: textIn(question) }));
  // Lower case makes Paris and paris the same option. Only options with different texts leave the
  // set as long as the list.
  const texts = new Set(options.map(({ question }) => question.toLowerCase()));
  const correctOption = numberIn(sent.correctOption);
  if (!textIn(sent.questionText)) refuse(400, 'Please enter question');
  if (options.length < 2) refuse(400, 'Minimum two options are required');
  // Asked before the check for doubles, since two blank options would otherwise be reported as not
  // unique.
  if (texts.has('')) refuse(400, 'Please enter option');
  if (texts.size < options.length) refuse(400, 'Options should be unique');
  if (!options.some(({ id }) => id === correctOption)) refuse(400, 'Please select the correct option');
  return {
    id: textIn(sent.id) || randomUUID(),
    questionText: textIn(sent.questionText),
    options,
    correctOption,
    comment: textIn(sent.comment) || undefined,
    attachment: findFile(sent.attachmentId),
  };
}

/**
 * Deductions are kept as positive numbers, so -1 and 1 both become 1. The switches are on only for
 * a real true; the word 'true' or a 1 leaves them off.
 */
function readMarks(value: unknown): Marks {
  const sent = recordIn(value);
  return {
    correctAnswer: numberIn(sent.correctAnswer),
    wrongAnswerConfiguration: sent.wrongAnswerConfiguration === true,
    // Some write what is taken away with a minus, some without.
    wrongAnswer: Math.abs(numberIn(sent.wrongAnswer)),
    skippedAnswerConfiguration: sent.skippedAnswerConfiguration === true,
    skippedAnswer: Math.abs(numberIn(sent.skippedAnswer)),
  };
}

/**
 * Article ids inside the saved data win, and those next to it are used only if there are none. A
 * date of 0 is stored as undefined.
 */
function readNews(value: unknown, articleIds: unknown) {
  const sent = recordIn(value);
  return {
    articleIds: textsIn(sent.articleIds).length ? textsIn(sent.articleIds) : textsIn(articleIds),
    recommendedArticleIds: textsIn(sent.recommendedArticleIds),
    startDate: numberIn(sent.startDate) || undefined,
    endDate: numberIn(sent.endDate) || undefined,
  };
}

type Surroundings = {
  author: FacultyMember;
  /** What the school teaches the class. */
  curriculumOf: (studentClass: string) => Entry | undefined;
  findFile: FindFile;
  /** The stored one that changes. */
  former?: Assessment;
};

/** What the form says, as far as a draft has to be right, too. */
export function readContent(
  sent: Sent,
  id: string,
  { author, curriculumOf, findFile, former }: Surroundings,
  isNews: boolean,
): AssessmentContent {
  // Comes first because the classes decide which subjects and topics are allowed further down.
  const assignedClassSections = readClasses(sent.assignedClassSections, author, former);
  const time = recordIn(sent.assignmentTime);
  const content = {
    assignedClassSections,
    startDate: numberIn(sent.startDate),
    endDate: numberIn(sent.endDate),
    startTime: numberIn(sent.startTime),
    duration: { hours: numberIn(time.hours), minutes: numberIn(time.minutes), seconds: numberIn(time.seconds) },
    marks: readMarks(sent.marksConfiguration),
    questions: recordsIn(sent.questionList).map((each) => readQuestion(each, findFile)),
    registration: readRegistration(sent.candidateConfig, id, findFile),
  };
  // News assessments return here without a subject, and other code tells the two kinds apart by
  // that. They need a category even as a draft.
  if (isNews) {
    const categories = textsIn(sent.categories);
    if (categories.length === 0) refuse(400, 'Please select atleast one category to continue');
    return { ...content, topics: [], categories, news: readNews(sent.savedData, sent.articleIds) };
  }
  const subject = findSubject(textIn(sent.subjectId));
  const entries = assignedClassSections.map(({ studentClass }) => curriculumOf(studentClass));
  // A class without an entry in the curriculum fails as well, since the optional chain gives
  // undefined.
  if (!entries.every((entry) => entry?.subjects.some((each) => each.id === subject.id))) {
    refuse(400, 'Not every class has this subject');
  }
  // A topic counts as known if one of the classes has it. Topics of the former assessment are
  // added so that it can still be saved after the curriculum has dropped them; they stand last, so
  // find prefers the current name.
  const known = [
    ...entries
      .flatMap((entry) => entry?.topics ?? [])
      .filter((topic) => topic.subjectId === subject.id)
      .map(({ chapterId, name }) => ({ id: chapterId, name })),
    ...(former?.topics ?? []),
  ];
  // Doubles are dropped rather than refused: c1, c1 and c2 give two topics, in the order in which
  // they first came.
  const topics = [...new Set(textsIn(sent.chapterIds))].map(
    (chapter) => known.find((each) => each.id === chapter) ?? refuse(400, 'No such topic'),
  );
  return {
    ...content,
    subject,
    topics: topics.map(({ id: topicId, name }) => ({ id: topicId, name })),
    categories: [],
  };
}

/** What students are going to take has to be complete. The app lets the minute run in which it was sent. */
export function checkComplete(content: AssessmentContent, now: number) {
  const { assignedClassSections, subject, topics, questions, startTime, endDate, duration, marks } = content;
  // Only a written assessment for a single class needs a topic. With several classes it may have
  // none, and news has no subject and passes.
  if (subject && assignedClassSections.length === 1 && topics.length === 0) {
    refuse(400, 'Please select atleast one topic');
  }
  if (questions.length === 0) refuse(400, 'Please add question');
  // A 0 counts as not filled in. This has to come before the comparisons below, which would report
  // a missing start as one in the past.
  if (!startTime || !endDate) refuse(400, 'Please select start and end');
  // At 10:00:45 a start at 10:00:00 still passes, being 45 seconds old; one at 09:59:00 is
  // refused.
  if (startTime < now - 60_000) refuse(409, 'Start time should be greater than current time');
  if (endDate <= startTime) refuse(409, 'The assessment would end before it starts');
  if (secondsOf(duration) <= 0) refuse(400, 'Test duration should be greater than 0');
  if (marks.correctAnswer <= 0) refuse(400, 'Right answer mark should be greater than 0');
  checkRegistration(content.registration);
}

import { fromLibrary, withNew } from '@/assessment/form/fromLibrary';
import type { WrittenQuestions } from '@/assessment/form/questions/QuestionsPart';
import type { Topic } from '@/assessment/form/values';
import type { LibraryQuestion } from '@/core/records/questions';
import type { StoredSession } from '@/core/session';
import { authorInstituteId, bankUserId } from '@/core/session/questionBankIds';
import type { Subject, Teaching } from '@/school/faculty/api';
import type { BankQuestion, BankRequest } from './records';

/** One class, one subject and one topic of it, with the questions about that. */
export type BankValues = WrittenQuestions<BankQuestion> & {
  /** An empty text is none. */
  studentClass: string;
  subject: Subject | null;
  topic: Topic | null;
  /** What the questions were about before another class or subject was chosen. */
  formerTopic: Topic | null;
};

export const emptyBank: BankValues = {
  studentClass: '',
  subject: null,
  topic: null,
  formerTopic: null,
  questions: [],
  editing: null,
};

/** Topics belong to one class and subject. */
export const withPlace = (
  { topic, formerTopic, questions }: BankValues,
  place: Partial<Pick<BankValues, 'studentClass' | 'subject'>>,
): Partial<BankValues> => ({
  ...place,
  topic: null,
  formerTopic: questions.length > 0 ? (topic ?? formerTopic) : null,
});

/** Whether it takes the questions away: they are about another topic. */
export function isOtherTopic({ topic, formerTopic, questions }: BankValues, chosen: Topic | null) {
  const current = topic ?? formerTopic;
  return questions.length > 0 && current !== null && chosen !== null && chosen.id !== current.id;
}

/** What somebody teaches in a class, with whichever sections. */
export function subjectsOf(studentClass: string, assignments: readonly Teaching[]): Subject[] {
  const taught = assignments.filter((each) => each.studentClass === studentClass).flatMap(({ subjects }) => subjects);
  return [...new Map(taught.map((subject) => [subject.id, subject])).values()];
}

export const bankErrors = ({ studentClass, subject, topic, questions, editing }: BankValues) => ({
  studentClass: studentClass ? '' : 'Please select class',
  subject: subject ? '' : 'Please select subject',
  topic: topic ? '' : 'Please select a topic',
  // What has been written and not been saved would be lost.
  questions: questions.length > 0 && !editing ? '' : 'Please add question',
});

const LETTERS = 'ABCD';

function sentQuestion({ question, options, attachment, ...rest }: BankQuestion) {
  const place = options.findIndex(({ selected }) => selected);
  return {
    answerKey: LETTERS[place],
    correctOption: place + 1,
    questionText: question,
    options: options.map(({ text }) => text),
    isGlobalVisible: rest.isGlobalVisible,
    questionBankLevel: rest.questionBankLevel,
    attachmentUrl: attachment?.attachmentUrl ?? null,
    referenceId: rest.referenceId,
  };
}

export const bankRequest = (
  { studentClass, subject, topic, questions }: BankValues,
  author: StoredSession,
): BankRequest => ({
  className: studentClass,
  instituteId: authorInstituteId(author),
  subjectId: subject?.id,
  subjectName: subject?.name,
  topicId: topic?.id,
  topicName: topic?.name,
  userId: bankUserId(author),
  userName: `${author.user?.firstName ?? ''} ${author.user?.lastName ?? ''}`.trim(),
  questionAnsConfig: questions.map(sentQuestion),
});

function fromBankLibrary(chosen: LibraryQuestion): BankQuestion {
  const { id, question, options, attachment, isSuggestion } = fromLibrary(chosen);
  const { isGlobalVisible = false, questionBankLevel = null } = chosen;
  return { id, question, options, attachment, isSuggestion, isGlobalVisible, questionBankLevel, referenceId: id };
}

/** With those of the library that are not there yet. */
export const withLibrary = (questions: BankQuestion[], chosen: readonly LibraryQuestion[]) =>
  withNew(questions, chosen.map(fromBankLibrary));

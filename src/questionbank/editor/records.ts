import type { EditorQuestion } from '@/assessment/form/values';
import type { QuestionLevel } from '@/core/records/questions';

/** A question of a bank that is being written. */
export type BankQuestion = Pick<EditorQuestion, 'id' | 'question' | 'options' | 'attachment' | 'isSuggestion'> & {
  /** Every school can use it. */
  isGlobalVisible: boolean;
  questionBankLevel: QuestionLevel | null;
  /** The question of the library that it was taken from. */
  referenceId: string | null;
};

type SentQuestion = {
  /** The letter of the right option, whose place counts from 1. */
  answerKey: string | undefined;
  correctOption: number;
  questionText: string;
  options: string[];
  isGlobalVisible: boolean;
  questionBankLevel: QuestionLevel | null;
  attachmentUrl: string | null;
  referenceId: string | null;
};

export type BankRequest = {
  className: string;
  instituteId: string | undefined;
  subjectId: string | undefined;
  subjectName: string | undefined;
  topicId: string | undefined;
  topicName: string | undefined;
  userId: string | undefined;
  userName: string;
  questionAnsConfig: SentQuestion[];
};

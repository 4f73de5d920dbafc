import type { Attachment } from './attachments';

/** A question of the school's library, as it is suggested for an assessment. */
export type LibraryQuestion = {
  questionId: string;
  questionText: string;
  options: string[];
  /** Counts from 1. */
  correctOption?: number;
  /** Explains the answer. */
  comment?: string;
  attachment?: Attachment | null;
  isSuggestion?: boolean;
  /** Every school can use it. */
  isGlobalVisible?: boolean;
  questionBankLevel?: QuestionLevel | null;
};

/** How hard a question is. */
export type QuestionLevel = 'EASY' | 'MEDIUM' | 'HARD';

import { readList, readOptions } from '@/core/api/contents';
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

/** A question about an article, suggested for an assessment. */
export type SuggestedQuestion = {
  /** Of the article. */
  id: string;
  question: string;
  options: string[];
  /** Counts from 1. */
  correctOption?: number;
  /** Explains the answer. */
  comment?: string;
  category?: string;
  /** Epoch milliseconds, at times as text. */
  createTime?: number | string;
  attachment?: Attachment;
};

/** Replies name the id `_id`. */
export const readSuggestions = (contents: unknown): SuggestedQuestion[] =>
  readList<SuggestedQuestion & { _id?: string }>(contents, ({ _id, id, question }) => (_id ?? id) && question, [
    'options',
    'attachment',
  ]).map(({ _id, id, options, ...item }) => ({
    ...item,
    id: _id ?? id,
    options: readOptions(options),
  }));

import type { Attachment } from '@/core/records/attachments';
import type { EditorQuestion } from './values';

type Suggestion = {
  id: string;
  question: string;
  options: readonly string[];
  /** Counts from 1. */
  correctOption?: number;
  comment?: string | null;
  attachment?: Attachment | null;
  /** It cannot be changed. */
  isSuggestion?: boolean;
};

/** A question out of the library or the news, as a form holds it. */
export const fromSuggestion = ({
  id,
  question,
  options,
  correctOption,
  comment,
  attachment,
  isSuggestion = true,
}: Suggestion): EditorQuestion => ({
  id,
  isNew: false,
  question,
  options: options.map((text, index) => ({ id: index, text, selected: index + 1 === correctOption })),
  comment: comment ?? '',
  attachment: attachment ? { ...attachment, attachmentType: 'IMAGE' } : null,
  isSuggestion,
});

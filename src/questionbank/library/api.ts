import { askForAny } from '@/core/api/ask';
import { listIn, readList, readOptions } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { Page } from '@/core/api/pages';
import type { LibraryQuestion } from '@/core/records/questions';

/** What suggested questions have to fit, and the form that they are for. */
export type LibraryFilter = {
  className: readonly string[];
  subject: string;
  topicName: readonly string[];
  pageType: 'QUESTION_BANK' | 'ASSIGNMENT';
  size: number;
};

export const getQuestionBankLibrarySuggestion = askForAny(
  (filter: LibraryFilter, instituteId: string | undefined, page: number) => ({
    url: Apis.GetQuestionBankLibrarySuggestion({ ...filter, instituteId, page }),
    credentials: true,
  }),
  (contents) => ({
    items: readList<LibraryQuestion>(contents, ({ questionId, questionText }) => questionId && questionText, [
      'options',
      'attachment',
    ]).map((question) => ({ ...question, options: readOptions(question.options) })),
    sent: listIn(contents).length,
  }),
);

/** A page that is not full is the last one. */
export async function loadSuggestions(
  filter: LibraryFilter,
  instituteId: string | undefined,
  page: number,
): Promise<Page<LibraryQuestion>> {
  const { items, sent } = await getQuestionBankLibrarySuggestion(filter, instituteId, page);
  return { items, isLast: sent < filter.size };
}

import { listIn, readTexts } from '@/core/api/contents';
import type { SuggestedQuestion } from '@/core/records/questions';
import type { StoredSession } from '@/core/session';
import { type Day, momentOf } from '@/core/text/days';
import type { DayRange } from '@/ui/range/dayRange';
import { errorsOf } from '../errorsOf';
import { fromSuggestion } from '../fromSuggestion';
import type { StoredAssessment } from '../records';
import { type FormTarget, toRequest } from '../toRequest';
import type { CommonValues, EditorQuestion } from '../values';

/** What the questions are picked by, and those that were. */
export type NewsPicks = {
  categories: string[];
  /** How many questions, as it is typed. */
  count: string;
  /** Of the articles; null while none was set. */
  range: DayRange | null;
  questions: EditorQuestion[];
};

export type NewsValues = CommonValues & NewsPicks;

/** What the questions of a stored assessment were picked from. */
type SavedPicks = { articleIds?: string[]; recommendedArticleIds?: string[]; startDate?: Day; endDate?: Day };

export type StoredNewsAssessment = StoredAssessment & { categories?: string[]; savedData?: SavedPicks | null };

/** `suggestions` are the articles that the stored questions were picked from. */
export function picksOf(record: StoredNewsAssessment | null, suggestions: readonly SuggestedQuestion[]): NewsPicks {
  const { startDate, endDate, articleIds } = record?.savedData ?? {};
  const count = listIn(record?.questionResponseList).length;
  return {
    categories: readTexts(listIn(record?.categories)).map((name) => name.toUpperCase()),
    count: count > 0 ? String(count) : '',
    range: startDate && endDate ? { startDate, endDate } : null,
    questions: suggestions.filter(({ id }) => listIn(articleIds).includes(id)).map(fromSuggestion),
  };
}

const FEWEST = 2;
const MOST = 20;

export const countError = (count: string) =>
  Number(count) >= FEWEST && Number(count) <= MOST
    ? ''
    : `Invalid input. Please enter a number between ${FEWEST} and ${MOST}`;

export const newsErrorsOf = (values: NewsValues, now?: number) => ({
  ...errorsOf(values, now),
  categories: values.categories.length > 0 ? '' : 'Please select atleast one category to continue',
  count: values.count ? countError(values.count) : 'Please enter the number of questions',
  questions: values.questions.length < Number(values.count) ? `Minimum ${values.count} questions are required.` : '',
});

/** `suggestedIds` are of all the articles that the questions were picked from. */
export function toNewsRequest(values: NewsValues, suggestedIds: string[], author: StoredSession, target: FormTarget) {
  const { categories, range, questions } = values;
  const articleIds = questions.map(({ id }) => id);
  return {
    ...toRequest(values, author, target),
    articleIds,
    categories,
    chapterIds: [],
    savedData: {
      articleIds,
      recommendedArticleIds: suggestedIds,
      startDate: range && momentOf(range.startDate),
      endDate: range && momentOf(range.endDate),
    },
  };
}

import { ask } from '@/core/api/ask';
import { Apis } from '@/core/api/endpoints';
import { readSuggestions } from '@/core/records/questions';
import { capitalize } from '@/core/text/wording';
import { type DayRange, momentsOf } from '@/ui/range/dayRange';

/** What the author asks questions for. */
export type SuggestionFilter = {
  categories: readonly string[];
  /** How many, as it was typed. */
  count: string;
  range: DayRange;
};

export const suggestedDailyArticle = ask(({ categories, count, range }: SuggestionFilter) => {
  const { from, until } = momentsOf(range);
  return {
    method: 'POST',
    url: Apis.SuggestedDailyArticle,
    body: {
      categories: categories.map(capitalize),
      articleCount: count,
      startTime: from,
      endDate: until,
      requestType: 'ASSIGNMENT',
    },
    credentials: true,
  };
}, readSuggestions);

export const getNewsByArticleIds = ask(
  (articleIds: string[]) => ({ url: Apis.GetNewsByArticleIds(articleIds), credentials: true }),
  readSuggestions,
);

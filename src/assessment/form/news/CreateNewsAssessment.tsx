import { nullIfGone } from '@/core/api/refusal';
import { retryMissing } from '@/core/api/retryMissing';
import { useLoad } from '@/core/api/useLoad';
import { FormPage } from '../FormPage';
import { useFormStart } from '../useFormStart';
import { useFormTarget } from '../useFormTarget';
import { formTitle } from '../usePublishing';
import { getNewsByArticleIds } from './api';
import { NewsForm } from './NewsForm';
import type { StoredNewsAssessment } from './newsRules';

/** For an assessment whose questions are about the news. */
export function CreateNewsAssessment() {
  const target = useFormTarget('CreateNewsAssessment');
  const start = useFormStart(target);
  const record: StoredNewsAssessment | null | undefined = start.data?.record;
  const suggestedIds = record?.savedData?.recommendedArticleIds ?? [];
  const suggestions = useLoad(
    ['picked news', suggestedIds],
    // Without them, the questions are picked anew.
    async () => (await getNewsByArticleIds(suggestedIds).catch(nullIfGone)) ?? [],
    { enabled: suggestedIds.length > 0 },
  );
  const retry = retryMissing([start, suggestions]);
  const picked = suggestedIds.length > 0 ? suggestions.data : [];

  if (start.data && picked) return <NewsForm target={target} start={start.data} suggestions={picked} />;
  return <FormPage title={formTitle(target.mode)} loading={!retry} onRetry={retry} />;
}

import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { capitalize } from '@/core/text/wording';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import { getArticleByNewsId, suggestedDailyArticle } from '../api';
import type { NewsletterConfig } from '../records';
import { CATEGORY_MISSING, COUNT_MISSING, countError } from './errorsOf';
import { periodOf } from './toRequest';
import type { NewsletterForm } from './useNewsletterForm';

const CHECK_TIME = 2000;

/** The articles that a custom newsletter is put together from. */
export function useArticles({ values, change, setErrors }: NewsletterForm, config: NewsletterConfig | null) {
  const { categories, articleCount, articleIds } = values;
  const [isOpen, setOpen] = useState(false);
  const [check, setCheck] = useExpiring('', CHECK_TIME);
  const [failure, setFailure] = useExpiring('');
  const { busy, run } = useTask(setFailure, { quietOnceLeft: true });
  const stored = useLoad(['articles to choose from', config?.id], () => getArticleByNewsId(config?.id ?? ''), {
    enabled: config !== null,
  });

  function missing() {
    if (config || articleIds.length > 0) return '';
    if (!articleCount) return COUNT_MISSING;
    return categories.length === 0 ? CATEGORY_MISSING : '';
  }

  return {
    list: values.suggested ?? stored.data,
    failed: stored.failed,
    reload: stored.reload,
    isOpen,
    open: () => setOpen(true),
    close: () => setOpen(false),
    problem: check || failure,
    asking: busy,
    /** Asks for articles to choose from; those chosen before stay until there are others. */
    ask() {
      const problem = missing();
      const wrongCount = countError(articleCount);
      setFailure('');
      setCheck(problem);
      setErrors({ articleCount: problem ? '' : wrongCount });
      if (problem || wrongCount) return;
      run(
        () => suggestedDailyArticle({ categories: categories.map(capitalize), articleCount, ...periodOf(values) }),
        (suggested) => {
          change({ suggested, recommendedIds: suggested.map(({ _id }) => _id), articleIds: [] });
          setOpen(true);
        },
      );
    },
  };
}

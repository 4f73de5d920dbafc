import { useEffect, useState } from 'react';
import type { SuggestedQuestion } from '@/core/records/questions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectItems, setNewsList } from '@/core/store/newsAssQuestions';
import { useForm } from '@/ui/form/useForm';
import { createNewsletterAssessmentApi, updateNewsletterAssessmentApi } from '../api';
import { fromRecord } from '../fromRecord';
import type { FormTarget } from '../toRequest';
import type { FormStart } from '../useFormStart';
import { usePublishing } from '../usePublishing';
import { type NewsValues, newsErrorsOf, picksOf, toNewsRequest } from './newsRules';

const ERROR_TIME = 4000;

/** `suggestions` are what the stored questions were picked from. */
export function useNewsForm(target: FormTarget, start: FormStart, suggestions: SuggestedQuestion[]) {
  const { session, record, settings } = start;
  const { question, publish } = usePublishing(target.mode);

  const dispatch = useAppDispatch();
  const suggested = useAppSelector(selectItems);
  const [first] = useState(suggestions);
  // In place of what an earlier form has left there.
  useEffect(() => void dispatch(setNewsList(first)), [dispatch, first]);

  const form = useForm({
    empty: { ...fromRecord(record, target.mode, settings), ...picksOf(record, suggestions) },
    errorsOf: (values: NewsValues) => newsErrorsOf(values),
    send: async (values) => values,
    onSent(values) {
      const send = target.mode === 'SCHEDULE' ? updateNewsletterAssessmentApi : createNewsletterAssessmentApi;
      const suggestedIds = suggested.map(({ id }) => id);
      publish(() => send(toNewsRequest(values, suggestedIds, session, target)));
    },
    errorTime: ERROR_TIME,
  });

  return { form, question };
}

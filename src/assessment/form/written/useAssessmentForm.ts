import { useEffect, useState } from 'react';
import { useParams } from '@/core/navigation/useParams';
import { hasNoErrors, useForm } from '@/ui/form/useForm';
import { useTask } from '@/ui/useTask';
import { createAssessmentApi, createAssessmentDraftApi, updateAssessmentApi } from '../api';
import type { FormTarget } from '../toRequest';
import type { FormStart } from '../useFormStart';
import { usePublishing } from '../usePublishing';
import {
  type AssessmentValues,
  assessmentErrors,
  assessmentRequest,
  assessmentValues,
  draftErrors,
  withLibrary,
} from './assessmentRules';

/** Writes an assessment, from what is stored of it to the reply of the backend. */
export function useAssessmentForm(target: FormTarget, { session, settings, record }: FormStart) {
  const { libraryQuestions } = useParams('CreateAssessment');
  const [refusal, setRefusal] = useState('');
  const { question, save, publish } = usePublishing(target.mode);
  const draft = useTask(setRefusal);

  const sendAssessment = target.mode === 'SCHEDULE' ? updateAssessmentApi : createAssessmentApi;
  const requestOf = (values: AssessmentValues) => assessmentRequest(values, session, target);
  const form = useForm({
    empty: assessmentValues(record, target.mode, settings),
    errorsOf: (values: AssessmentValues) => assessmentErrors(values),
    send: async (values) => values,
    onSent: (values) => publish(() => sendAssessment(requestOf(values))),
    errorTime: 4000,
  });
  const { change } = form;

  // What is deleted afterwards stays away: the same choice is added once.
  useEffect(() => {
    if (libraryQuestions) change(({ questions }) => ({ questions: withLibrary(questions, libraryQuestions) }));
  }, [libraryQuestions, change]);

  return {
    form,
    question,
    /** A draft is on its way: what is typed now would not be in it. */
    saving: draft.busy,
    refusal,
    closeRefusal: () => setRefusal(''),
    saveDraft() {
      const errors = draftErrors(form.values);
      form.setErrors(errors);
      if (hasNoErrors(errors)) draft.run(() => save(() => createAssessmentDraftApi(requestOf(form.values))));
    },
  };
}

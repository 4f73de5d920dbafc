import { useEffect, useState } from 'react';
import { useParams } from '@/core/navigation/useParams';
import type { StoredSession } from '@/core/session';
import { useForm } from '@/ui/form/useForm';
import { useQuestion } from '@/ui/question/useQuestion';
import { submitQuestionBank } from './api';
import { bankErrors, bankRequest, emptyBank, withLibrary } from './bankRules';

/** Writes a question bank, from its first question to the reply of the backend. */
export function useBankForm(author: StoredSession) {
  const { libraryQuestions } = useParams('CreateQustionBank');
  const question = useQuestion();
  /** What the backend has said of the bank that it created. */
  const [success, setSuccess] = useState<string>();
  const form = useForm({
    empty: emptyBank,
    errorsOf: bankErrors,
    send: async (values) => values,
    onSent: (values) =>
      question.ask({
        message: 'Are you sure you want to create question bank?',
        send: async () => setSuccess(await submitQuestionBank(bankRequest(values, author))),
      }),
    errorTime: 3000,
  });
  const { change } = form;

  // What is deleted afterwards stays away: the same choice is added once.
  useEffect(() => {
    if (libraryQuestions) change(({ questions }) => ({ questions: withLibrary(questions, libraryQuestions) }));
  }, [libraryQuestions, change]);

  return { form, question, success };
}

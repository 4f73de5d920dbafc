import { useState } from 'react';
import { readerId } from '@/core/session';
import { issuesInstituteId } from '@/core/session/newsletterIds';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { useQuestion } from '@/ui/question/useQuestion';
import { submitQNA } from '../api';
import { useEntry } from '../useEntry';

/** The questions of an issue, which a candidate answers once. */
export function useQuiz(slug: string | undefined) {
  const { session, entry, loading, failed, reload } = useEntry(slug);
  /** The ids of the chosen options, by question. */
  const [choices, setChoices] = useState<Record<string, number>>({});
  /** The backend has the answers, whether or not it could tell the result since. */
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [resultOpen, setResultOpen] = useState(false);
  const question = useQuestion();

  const user = session?.user ?? null;
  const attempted = entry?.attempted === true;
  const mayAnswer = entry?.qnaApplicable === true && !attempted && !isSubmitted;
  const canSubmit = mayAnswer && Object.keys(choices).length > 0;
  useUnsavedWork(canSubmit);

  const loadResult = async () => {
    setIsSubmitted(true);
    const { isSuccess } = await reload();
    if (isSuccess) setResultOpen(true);
  };

  const send = () =>
    submitQNA({
      userId: readerId(user),
      entityId: entry?.entityId ?? '',
      instituteId: session && issuesInstituteId(session),
      questionAttempt: Object.entries(choices).map(([questionId, option]) => ({ questionId, option })),
    });

  return {
    session,
    entry,
    failed,
    reload,
    /** Else they are read. */
    isAnswering: user?.type === 'CANDIDATE' && !attempted,
    mayAnswer,
    choices,
    choose: (questionId: string, option: number) => setChoices({ ...choices, [questionId]: option }),
    canSubmit,
    submit: () =>
      question.ask({
        message: 'Are you sure you want to submit this QNA?',
        yesText: 'YES',
        noText: 'NO',
        send,
        onDone: loadResult,
        // There are answers already, as after a reply that got lost.
        onRefused: reload,
      }),
    question,
    isSubmitted,
    lacksResult: isSubmitted && !attempted && !loading,
    loadResult,
    resultOpen,
    openResult: () => setResultOpen(true),
    closeResult: () => setResultOpen(false),
  };
}

export type QuizState = ReturnType<typeof useQuiz>;

import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { showAlert } from '@/ui/alert';
import { postMcqData } from './api';
import { answerTo } from './practiceRules';
import type { McqQuestion, PracticeReader } from './records';

/** Options are counted from 1. */
export type PracticeAnswer = {
  chosen?: number;
  sending?: boolean;
  answered?: boolean;
  /** Known once it is answered. */
  correct?: number;
};

/** What has been chosen and answered since the screen was opened, each question by itself. */
export function useAnswers(reader: PracticeReader, onAnswered: () => void) {
  const navigation = useNavigation();
  const [answers, setAnswers] = useState<Partial<Record<string, PracticeAnswer>>>({});
  const [verdict, setVerdict] = useState<'right' | 'wrong'>();
  const underWay = useRef(new Set<string>()).current;

  const change = (questionId: string, part: PracticeAnswer) =>
    setAnswers((known) => ({ ...known, [questionId]: { ...known[questionId], ...part } }));

  async function submit(question: McqQuestion) {
    const { questionId } = question;
    const chosen = answers[questionId]?.chosen;
    if (!chosen || underWay.has(questionId)) return;
    underWay.add(questionId);
    change(questionId, { sending: true });
    const reply = await postMcqData(answerTo(question, reader, chosen));
    underWay.delete(questionId);
    const isAccepted = reply?.status === 200;
    change(questionId, { sending: false, answered: isAccepted, correct: reply?.answer });
    if (!isAccepted) {
      return showAlert('', reply ? 'Failed to submit answer' : 'An error occurred while submitting the answer');
    }
    onAnswered();
    // Who has gone on to another screen finds the outcome on the question.
    if (navigation.isFocused()) setVerdict(reply.data === 'Wrong Answer' ? 'wrong' : 'right');
  }

  return {
    answers,
    choose: (questionId: string, chosen: number) => change(questionId, { chosen }),
    submit,
    verdict,
    closeVerdict: () => setVerdict(undefined),
  };
}

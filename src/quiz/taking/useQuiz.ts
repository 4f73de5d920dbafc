import { useEffect, useState } from 'react';
import { resetTo } from '@/core/navigation/navigationRef';
import { auth_service } from '@/core/session';
import { useAppSelector } from '@/core/store';
import { todaysQuiz } from '@/core/store/quizNews';
import type { QuizStartParams } from '@/core/store/records';
import { startQuiz } from '../api';
import { handIn } from './handIn';
import type { QuizQuestion, QuizSubmission } from './records';
import { type Picks, submissionOf } from './rules';

const NOT_STARTED = 'The quiz could not be started.';
const NOT_SENT = 'Your answers could not be sent. They are safe here, so you can send them again.';

type Quiz = {
  questions: QuizQuestion[];
  /** Missing without a time limit. */
  clock?: { end: number; seconds: number };
};

/** A quiz from its start to its result. It is handed in once, and from then on its answers stay as they are. */
export function useQuiz(start: QuizStartParams) {
  const [length] = useState(useAppSelector((state) => todaysQuiz(state.quizNews)?.min_question));
  const [createTime] = useState(Date.now);
  const [quiz, setQuiz] = useState<Quiz>();
  const [picks, setPicks] = useState<Picks>({});
  const [submission, setSubmission] = useState<QuizSubmission>();
  /** While a request runs: that for the questions, then that with the answers. */
  const [busy, setBusy] = useState(true);

  useEffect(() => {
    if (!busy || quiz) return;
    let wanted = true;
    const { selectedIds, sessionId, setnumber, userId, date, timer } = start;
    startQuiz({ articleIds: selectedIds, createTime, date, sessionId, setnumber, userId })
      .catch(() => [])
      .then((questions) => {
        if (!wanted) return;
        setBusy(false);
        if (questions.length === 0) return;
        const clock = timer ? { end: Date.now() + timer * 1000, seconds: timer } : undefined;
        setQuiz({ questions: questions.slice(0, length || undefined), clock });
      });
    return () => {
      wanted = false;
    };
  }, [busy, quiz, start, createTime, length]);

  useEffect(() => {
    if (!busy || !submission) return;
    let wanted = true;
    handIn(submission).then(
      (data) => {
        if (!wanted) return;
        auth_service.removeSessionId().catch(() => {});
        resetTo('QuizResult', { data });
      },
      () => wanted && setBusy(false),
    );
    return () => {
      wanted = false;
    };
  }, [busy, submission]);

  const questions = quiz?.questions ?? [];
  const handedIn = submission !== undefined;
  const failure = handedIn ? NOT_SENT : NOT_STARTED;

  return {
    questions,
    picks,
    /** Gone once the quiz is handed in. */
    clock: handedIn ? undefined : quiz?.clock,
    sending: busy && handedIn,
    failure: !busy && (handedIn || !quiz) ? failure : undefined,
    tryAgain: () => setBusy(true),
    handleSelect: (userSelectAnswer: string, place: number) =>
      setPicks((former) => ({ ...former, [place]: { userSelectAnswer, createTime: Date.now() } })),
    handleSubmitQuizAnswer() {
      setSubmission((former) => former ?? submissionOf(start, questions, picks));
      setBusy(true);
    },
  };
}

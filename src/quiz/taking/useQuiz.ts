import { useEffect, useState } from 'react';
import { resetTo } from '@/core/navigation/navigationRef';
import type { QuizStartParams } from '@/core/records/quiz';
import { auth_service } from '@/core/session';
import { useAppSelector } from '@/core/store';
import { todaysQuiz } from '@/core/store/quizNews';
import { startQuiz } from '../api';
import { handIn } from './handIn';
import type { QuizQuestion, QuizSubmission } from './records';
import { type Picks, submissionOf } from './rules';

const NOT_STARTED = 'The quiz could not be started.';
const NOT_SENT = 'Your answers could not be sent. They are safe here, so you can send them again.';

/** A quiz from its start to its result. It is handed in once, and from then on its answers stay as they are. */
export function useQuiz(start: QuizStartParams) {
  const [length] = useState(useAppSelector((state) => todaysQuiz(state.quizNews)?.min_question));
  const [createTime] = useState(Date.now);
  const [questions, setQuestions] = useState<QuizQuestion[]>([]);
  const [picks, setPicks] = useState<Picks>({});
  const [submission, setSubmission] = useState<QuizSubmission>();
  /** While a request runs: that for the questions, then that with the answers. */
  const [busy, setBusy] = useState(true);
  const hasStarted = questions.length > 0;

  useEffect(() => {
    if (!busy || hasStarted) return;
    let wanted = true;
    const { selectedIds, sessionId, setnumber, userId, date } = start;
    startQuiz({ articleIds: selectedIds, createTime, date, sessionId, setnumber, userId })
      .catch(() => [])
      .then((drawn) => {
        if (!wanted) return;
        setBusy(false);
        setQuestions(drawn.slice(0, length || undefined));
      });
    return () => {
      wanted = false;
    };
  }, [busy, hasStarted, start, createTime, length]);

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

  const handedIn = submission !== undefined;
  const failure = handedIn ? NOT_SENT : NOT_STARTED;

  return {
    questions,
    picks,
    /** What the clock starts from. None without a time limit, and once the quiz is handed in. */
    seconds: (hasStarted && !handedIn && start.timer) || undefined,
    sending: busy && handedIn,
    failure: !busy && (handedIn || !hasStarted) ? failure : undefined,
    tryAgain: () => setBusy(true),
    handleSelect: (userSelectAnswer: string, place: number) =>
      setPicks((former) => ({ ...former, [place]: { userSelectAnswer, createTime: Date.now() } })),
    handleSubmitQuizAnswer() {
      setSubmission((former) => former ?? submissionOf(start, questions, picks));
      setBusy(true);
    },
  };
}

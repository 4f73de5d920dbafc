import { useState } from 'react';
import { MessageModal } from '@/ui/MessageModal';
import { QuizQuestion } from './QuizQuestion';
import type { QuizState } from './useQuiz';

const NOT_ELIGIBLE =
  'You do not meet the eligibility criteria to attempt these questions. Please contact administrator for more details.';

/** One question is open at a time. */
export function QuizQuestions({ quiz }: { quiz: QuizState }) {
  const [openId, setOpenId] = useState<string>();
  const [refused, setRefused] = useState(false);

  return (
    <>
      {quiz.entry?.questions.map((question, place) => {
        const { id } = question;
        return (
          <QuizQuestion
            key={id}
            question={question}
            number={place + 1}
            open={id === openId}
            onToggle={() => setOpenId(id === openId ? undefined : id)}
            forFaculty={quiz.session?.user?.type === 'FACULTY'}
            answering={
              quiz.isAnswering
                ? {
                    chosen: quiz.choices[id],
                    locked: quiz.isSubmitted,
                    choose: (option) => (quiz.mayAnswer ? quiz.choose(id, option) : setRefused(true)),
                  }
                : undefined
            }
          />
        );
      })}
      <MessageModal visible={refused} message={NOT_ELIGIBLE} onClose={() => setRefused(false)} />
    </>
  );
}

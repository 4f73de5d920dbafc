import { useEffect, useState } from 'react';
import type { SuggestedQuestion } from '@/core/records/questions';
import { useAppDispatch } from '@/core/store';
import { resetNewsList, setNewsList } from '@/core/store/newsAssQuestions';
import type { DayRange } from '@/ui/range/dayRange';
import { useExpiring } from '@/ui/useExpiring';
import { fromSuggestion } from '../fromSuggestion';
import { countError, type NewsPicks } from './newsRules';

const COUNT_ERROR_TIME = 3000;
const PAUSE = 500;

/** From the categories over the number and the days to the questions: a change of one takes back what follows it. */
export function useNewsPicks(count: string, change: (part: Partial<NewsPicks>) => void) {
  const dispatch = useAppDispatch();
  const [wrongCount, setWrongCount] = useExpiring('', COUNT_ERROR_TIME);
  const [step, setStep] = useState<'range' | 'pause' | 'questions'>();

  useEffect(() => {
    if (step !== 'pause') return;
    const timer = setTimeout(() => setStep('questions'), PAUSE);
    return () => clearTimeout(timer);
  }, [step]);

  function startAnew(part: Partial<NewsPicks>) {
    dispatch(resetNewsList());
    change({ ...part, range: null, questions: [] });
    // The questions would open for what no longer holds.
    setStep(undefined);
  }

  return {
    wrongCount,
    step,
    close: () => setStep(undefined),
    changeCategories: (categories: string[]) => startAnew({ categories, count: '' }),
    changeCount: (text: string) => startAnew({ count: text.replace(/\D/g, '') }),
    openRange() {
      const problem = countError(count);
      setWrongCount(problem);
      if (!problem) setStep('range');
    },
    setRange(range: DayRange, changed: boolean) {
      if (changed) startAnew({});
      change({ range });
      setStep('pause');
    },
    add(listed: SuggestedQuestion[], picked: SuggestedQuestion[]) {
      dispatch(setNewsList(listed));
      change({ questions: picked.map(fromSuggestion) });
      setStep(undefined);
    },
  };
}

import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { settings } from '@/core/settings';
import { audioQueue } from '@/device/audioQueue';
import { playClip } from '@/device/playClip';

type QuizRule = { min: number | ''; quizEligibility: boolean };

/** Offers the daily quiz, aloud, once enough articles have been read. */
export function useMinimumRead(readCount: number, { min, quizEligibility }: QuizRule) {
  const navigation = useNavigation();
  const [visible, setVisible] = useState(false);
  const endClip = useRef(() => {});
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const later = useCallback((step: () => void, milliseconds: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(step, milliseconds);
  }, []);

  const close = useCallback(() => {
    clearTimeout(timer.current);
    endClip.current();
    setVisible(false);
  }, []);

  useEffect(() => {
    if (!quizEligibility || readCount !== min) return;
    setVisible(true);
    audioQueue.pause();
    endClip.current = playClip(settings.PROMPT_CLIP_URL, () => later(close, 9000));
  }, [readCount, min, quizEligibility, later, close]);

  useFocusEffect(useCallback(() => close, [close]));

  const continueReading = () => {
    endClip.current();
    later(() => {
      close();
      audioQueue.play();
    }, 1000);
  };

  const takeQuiz = () => {
    close();
    audioQueue.stop();
    later(() => {
      const params = { screen: 'QuizSelection', params: { isEligible: quizEligibility }, initial: false } as const;
      navigation.navigate('HomeBase', { screen: 'NewsNavigation', params }, { pop: true });
    }, 1000);
  };

  return { visible, continueReading, takeQuiz };
}

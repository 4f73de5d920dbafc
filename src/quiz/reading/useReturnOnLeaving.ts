import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';
import { rememberActor } from '@/core/session/acting';
import { handleBackKey } from '@/device/backKey';
import { returnFromQuiz } from '../returnFromQuiz';

/**
 * Somebody who reads as a linked student becomes themselves again whichever way they leave the articles.
 * Only the quiz itself goes on as the student.
 */
export function useReturnOnLeaving(changeUser = false) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // Who returns to this screen later may bring other parameters.
  const [asStudent] = useState(changeUser);

  useEffect(() => {
    if (!asStudent) return;
    const isStillActing = rememberActor();
    return () => {
      const quizBegins = navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'QuizDetails';
      if (!quizBegins && isStillActing()) returnFromQuiz(100);
    };
  }, [asStudent]);

  // The key would only change the tab, and leave the reader as the student there.
  useEffect(
    () => (asStudent && isFocused ? handleBackKey(navigation.goBack) : undefined),
    [asStudent, isFocused, navigation],
  );
}

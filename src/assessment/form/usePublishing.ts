import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useQuestion } from '@/ui/question/useQuestion';
import type { FormMode } from './records';

/** Asks before an assessment is created or updated, sends it once, and leaves the form when that is done. */
export function usePublishing(mode: FormMode) {
  const navigation = useNavigation();
  const question = useQuestion();
  const [isSaved, setSaved] = useState(false);

  // A form that was covered when the reply came must not be sent a second time.
  useFocusEffect(
    useCallback(() => {
      if (isSaved) navigation.goBack();
    }, [isSaved, navigation]),
  );

  /** Sends what the form holds, and leaves it. */
  const save = async (send: () => Promise<unknown>) => {
    await send();
    setSaved(true);
  };

  return {
    question,
    save,
    publish: (send: () => Promise<unknown>) =>
      question.ask({
        message:
          mode === 'SCHEDULE'
            ? 'Are you sure you want to update this assessment?'
            : 'Are you sure you want to create assessment?',
        send: () => save(send),
      }),
  };
}

/** Of the form, and of its button. */
export const formTitle = (mode: FormMode) => (mode === 'SCHEDULE' ? 'Update Assessment' : 'Create Assessment');

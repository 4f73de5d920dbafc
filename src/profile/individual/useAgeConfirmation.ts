import { useRef, useState } from 'react';
import { store } from '@/core/store';

/**
 * Asks readers for their age before something that the law allows to adults only, unless the backend has the answer.
 * `AgeConfirmModal` shows the question.
 */
export function useAgeConfirmation() {
  const [isAgeModalVisible, setVisible] = useState(false);
  const answer = useRef((_: boolean) => {});

  const close = (accepted: boolean) => () => {
    setVisible(false);
    answer.current(accepted);
  };

  return {
    /** True once the reader may go on, false when that is given up. */
    async ask() {
      if (store.getState().userCustomUrlData.data?.profileUpdateTermAndCondition === true) return true;
      setVisible(true);
      return new Promise<boolean>((resolve) => {
        answer.current = resolve;
      });
    },
    modal: { isAgeModalVisible, toggleAgeModal: close(false), ageConfirmContinue: close(true) },
  };
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { readerId, type UserDetails } from '@/core/session';
import { getDeckEligibilty } from '../decks/api';

/** Whether the reader is invited to the news decks: the service decides at each visit, and hears of the answer. */
export function useDeckPrompt(user: UserDetails | null | undefined, reader: UserDetails | null) {
  const [deckEligible, setDeckEligible] = useState(false);
  const userId = user?.userId;

  useFocusEffect(
    useCallback(() => {
      if (!userId) return;
      let left = false;
      getDeckEligibilty({ userId, eventType: null }).then((reply) => {
        if (!left) setDeckEligible(reply?.status === 200 && reply.is_eligible === true);
      });
      return () => {
        left = true;
        setDeckEligible(false);
      };
    }, [userId]),
  );

  const callDeckEligibilty = () => {
    setDeckEligible(false);
    getDeckEligibilty({ userId: readerId(reader), eventType: 'CLICK' });
  };

  return { deckEligible, callDeckEligibilty };
}

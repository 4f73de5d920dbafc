import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { readerId, type UserDetails } from '@/core/session';
import { getDeckEligibilty } from '../decks/api';

/** Whether the reader is invited to the news decks, as the service decides at each visit. */
export function useDeckPrompt(user: UserDetails | null | undefined, reader: UserDetails | null) {
  const [deckEligible, setDeckEligible] = useState(false);
  const userId = user?.userId;

  const ask = useCallback(async (id: string | undefined, eventType: 'CLICK' | null) => {
    const reply = await getDeckEligibilty({ userId: id, eventType });
    if (reply?.status === 200) setDeckEligible(reply.is_eligible === true);
  }, []);

  useFocusEffect(
    useCallback(() => {
      if (userId) ask(userId, null);
    }, [userId, ask]),
  );

  return { deckEligible, callDeckEligibilty: () => ask(readerId(reader), 'CLICK') };
}

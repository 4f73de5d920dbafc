import { dataOf } from '@/core/api/usableReply';
import { useLoad } from '@/core/api/useLoad';
import { getDeckList } from './api';

/** All decks of the day. */
export const useDecks = () =>
  useLoad(['decks'], async () => {
    const reply = await getDeckList();
    return dataOf(reply?.status === 200 ? reply : null) ?? [];
  });

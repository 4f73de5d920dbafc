import { useLoad } from '@/core/api/useLoad';
import { getDeckList } from './api';

/** All decks of the day. */
export const useDecks = () => useLoad(['decks'], getDeckList);

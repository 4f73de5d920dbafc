import { ask } from '@/core/api/ask';
import { Apis } from '@/core/api/endpoints';
import { readFlashCards } from './records';

/** Open to visitors. Bounds of 0 stand for any day. */
export const getFlashCards = ask(
  (search: { searchText: string; fromDate: number; toDate: number }) => ({ url: Apis.GetFlashCards(search) }),
  readFlashCards,
);

import { contentsOf, readList, readTexts } from '@/core/api/contents';
import { useLoad } from '@/core/api/useLoad';
import { type Deck, getDeckList } from './api';

/** All decks of the day. */
export const useDecks = () =>
  useLoad(['decks'], async () =>
    readList<Deck>(contentsOf(await getDeckList()), ({ name }) => name).map(({ name, Images }) => ({
      name,
      Images: readTexts(Images),
    })),
  );

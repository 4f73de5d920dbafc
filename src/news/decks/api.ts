import { ask } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { readList, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { RecommendationReply } from '@/core/api/replies';
import { readArticles } from '@/core/records/articles';
import type { ReaderId } from '../api';

/** A bundle of articles on one theme. */
export type Deck = {
  /** Its title, and what its articles are asked for by. */
  name: string;
  /** Addresses of the pictures on its card. */
  Images: string[];
};

/** Whether to invite a reader to the decks; "CLICK" reports that the invitation has been answered. */
export const getDeckEligibilty = call<
  [query: { userId: ReaderId | undefined; eventType: 'CLICK' | null }],
  RecommendationReply & { is_eligible?: boolean }
>((query) => ({ url: Apis.DeckEligibilty(query), credentials: true }), { acceptedOnly: true, unanswered: 'null' });

export const getDeckList = ask(
  () => ({ url: Apis.GetDeckCards }),
  (contents) =>
    readList<Deck>(contents, ({ name }) => name, ['Images']).map(({ name, Images }) => ({
      name,
      Images: Array.isArray(Images) ? readTexts(Images) : [],
    })),
);

/** The articles are the same for everybody. */
export const getDeckNewsList = ask(
  (token: string) => ({ method: 'POST', url: Apis.GetDeckCardsList, body: { userId: null, token } }),
  readArticles,
);

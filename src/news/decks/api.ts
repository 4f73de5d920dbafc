import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { RecommendationReply } from '@/core/api/records';
import type { NewsArticle } from '@/core/store/records';
import type { ReaderId } from '../api';

/** A bundle of articles on one theme. */
export type Deck = {
  /** Its title, and what its articles are asked for by. */
  name: string;
  /** Addresses of the pictures on its card. */
  Images: string[];
};

const rules = { acceptedOnly: true, unanswered: 'null' } as const;

/** Whether to invite a reader to the decks; "CLICK" reports that the invitation has been answered. */
export const getDeckEligibilty = call<
  [query: { userId: ReaderId | undefined; eventType: 'CLICK' | null }],
  RecommendationReply & { is_eligible?: boolean }
>((query) => ({ url: Apis.DeckEligibilty(query), credentials: true }), rules);

export const getDeckList = call<[], RecommendationReply<Deck[]>>(() => ({ url: Apis.GetDeckCards }), rules);

/** The articles are the same for everybody. */
export const getDeckNewsList = call<[token: string], RecommendationReply<NewsArticle[]>>(
  (token) => ({ method: 'POST', url: Apis.GetDeckCardsList, body: { userId: null, token } }),
  rules,
);

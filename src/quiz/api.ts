import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { RecommendationReply } from '@/core/api/records';

/** `categoryList` holds the titles of the categories that a reader wants to be asked about. */
export const postCategoryFilter = call<[filter: { userId: string; categoryList: string[] }], RecommendationReply>(
  (filter) => ({ method: 'POST', url: Apis.PostCategoryFilter, body: filter }),
);

/** Starts the quiz categories anew, after another profile became the account's first. */
export const resetProfileValue = call<[reader: { userId: string }], RecommendationReply>(
  (reader) => ({ url: Apis.ResetCustomValue(reader), credentials: true }),
  { keepErrors: true },
);

/*
 * Builds the requests behind the community home and boils each reply down to what the hooks work
 * with: a list of categories, or a plain true or false. The category list is asked for without the
 * credentials flag, which every other request here sets. The two status getters share one reader,
 * so the privacy policy and the digital safety advice are judged by the same rule, and each has a
 * matching request that saves the answer.
 */
import { ask, askForAny } from '@/core/api/ask';
import { isRecord, readList, readRecord, withPlainFields } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { CommunityInfo } from '@/core/records/posts';

export type CommunityCategory = {
  communityCategory: string;
  postCount?: number;
  uniqueUserCount?: number;
  /** A category without it is not shown. */
  data?: CommunityInfo;
};

type CategoriesRequest = {
  communityLibrary: boolean;
  projectView: boolean;
  forumView: boolean;
  /** Null for the community of every institute. */
  instituteId: string | null | undefined;
  requestingUserId: string | undefined;
};

/**
 * A `data` that is not a record becomes undefined, so such a category counts as one that is not
 * shown instead of handing on a malformed value.
 */
export const getCommunityCategories = askForAny(
  (request: CategoriesRequest) => ({ url: Apis.GetCommunityCategories(request) }),
  (contents) =>
    readList<CommunityCategory>(contents, ({ communityCategory }) => communityCategory, ['data']).map((category) => ({
      ...withPlainFields(category),
      data: isRecord(category.data) ? withPlainFields(category.data) : undefined,
    })),
);

/** Whether somebody has another role than that of a reader. */
export const getActiveRolePartAsIndividual = ask(
  (userId: string) => ({
    url: `${Apis.GetActiveRolepartIndividual}?userId=${encodeURIComponent(userId)}`,
    credentials: true,
  }),
  Boolean,
);

// What has to be accepted before going on.

const readAcceptance = (contents: unknown) =>
  readRecord<{ acceptanceRequired?: boolean }>(contents)?.acceptanceRequired === true;

/**
 * True means that something still has to be accepted, not that it was. The reader compares with
 * `=== true`, so a missing field, or the text "true", gives false and nobody is asked.
 */
export const getPrivacyPolicyAcceptanceStatus = ask(
  (userId: string | undefined) => ({ url: Apis.GetPrivacyPolicyAcceptanceStatus(userId), credentials: true }),
  readAcceptance,
);

export const updatePrivacyPolicyStatus = ask((body: { userId: string | undefined; status: 'ACCEPTED' }) => ({
  method: 'POST',
  url: Apis.UpdatePrivacyPolicyStatus,
  body,
  credentials: true,
}));

export const getDigitalSafetyStatus = ask(
  (userId: string | undefined) => ({ url: Apis.GetDigitalSafetyStatus(userId), credentials: true }),
  readAcceptance,
);

/**
 * The ID travels in the query and the body stays an empty object. Without the fallback,
 * encodeURIComponent would turn a missing ID into the text "undefined".
 */
export const saveDigitalSafetyStatus = ask((userId: string | undefined) => ({
  method: 'POST',
  url: `${Apis.SaveDigitalSafetyStatus}?userId=${encodeURIComponent(userId ?? '')}`,
  body: {},
  credentials: true,
}));

import { ask } from '@/core/api/ask';
import { readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { deleteReasonOptions } from '@/core/constants';

type AccountDeletionStatus = {
  /** False while a requested deletion runs. */
  deletionAllowed?: boolean;
  /** Milliseconds until the account is deleted. */
  timeLeftForDeletion?: number;
};

export const getDeleteAccountStatus = ask(
  (userId: string | undefined) => ({ url: Apis.GetDeleteAccountStatus(userId), credentials: true }),
  (contents) => readRecord<AccountDeletionStatus>(contents),
);

export type DeleteReason = (typeof deleteReasonOptions)[number]['value'];

type AccountDeletionRequest = {
  userId: string;
  reason: DeleteReason;
  /** The user's own words for "OTHER", else an empty text. */
  description: string;
};

export const requestAccountDeletion = ask((request: AccountDeletionRequest) => ({
  method: 'POST',
  url: Apis.RequestAccountDeletion,
  success: '200 OK',
  body: request,
}));

export const cancelAccountDeletion = ask((userId: string) => ({
  url: Apis.CancelAccountDeletion(userId),
  success: '200 OK',
  credentials: true,
}));

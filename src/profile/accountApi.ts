import { ask } from '@/core/api/ask';
import { Apis } from '@/core/api/endpoints';

type Member = { userId: string | undefined; instituteId: string | null | undefined };

/** Whether somebody may collect posts for the school magazine. */
export const checkSavedMagazineViewStatus = ask(
  (member: Member) => ({ url: Apis.CheckMagazineApplicableStatus(member), credentials: true }),
  (contents) => contents === true,
);

import { ask } from '@/core/api/ask';
import { readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';

type Member = { userId: string | undefined; instituteId: string | null | undefined };

/** Whether somebody may open forums, and approve what others post. */
export const getForumPermission = ask(
  (member: Member) => ({ url: Apis.GetForumPermission(member), credentials: true }),
  (contents) => readRecord<{ create?: boolean }>(contents)?.create === true,
);

/** Whether somebody may collect posts for the school magazine. */
export const checkSavedMagazineViewStatus = ask(
  (member: Member) => ({ url: Apis.CheckMagazineApplicableStatus(member), credentials: true }),
  (contents) => contents === true,
);

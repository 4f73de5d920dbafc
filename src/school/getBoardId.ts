import { askForAny } from '@/core/api/ask';
import { readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { UserDetails } from '@/core/session';

/** The board of education that a school has chosen; an empty text while it has none. */
export const getBoardId = askForAny(
  ({ customUrl, userId, id }: UserDetails) => ({
    url: Apis.GetInstituteDataByCustomUrl(customUrl, userId || id),
    credentials: true,
  }),
  (contents) => readRecord<{ board: { id?: string } }>(contents)?.board?.id ?? '',
);

import { askForAny } from '@/core/api/ask';
import { readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { readerId, type UserDetails } from '@/core/session';

/** The board of education that a school has chosen; an empty text while it has none. */
export const getBoardId = askForAny(
  (school: UserDetails) => ({
    url: Apis.GetInstituteDataByCustomUrl(school.customUrl, readerId(school)),
    credentials: true,
  }),
  (contents) => readRecord<{ board: { id?: string } }>(contents)?.board?.id ?? '',
);

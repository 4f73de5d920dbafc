/*
 * Fetches the two rankings of the drawer, schools and members, and brings the schools into the
 * flat shape that their rows draw.
 */
import { ask } from '@/core/api/ask';
import { readList, withPlainFields } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { readMembers } from '../panel/api';

export type School = { instituteId: string; name?: string; profileImageurl?: string; city?: string };

/**
 * The city arrives nested: `{ addressDetail: { city: 'Pune' } }` becomes `{ city: 'Pune' }`.
 * Without `addressDetail` the city is undefined, and the row leaves out its line.
 */
type SentSchool = Omit<School, 'city'> & { addressDetail?: { city?: string } };

/** The schools that contribute most. */
export const getTopSchools = ask(
  () => ({ url: Apis.GetTopSchools(), credentials: true }),
  (contents): School[] =>
    readList<SentSchool>(contents, ({ instituteId }) => instituteId, ['addressDetail']).map(
      ({ addressDetail, ...school }) => withPlainFields({ ...school, city: addressDetail?.city }),
    ),
);

/** The members who contribute most. */
export const getTopMembers = ask(
  (request: { limit: number }) => ({ url: Apis.GetTopUsers(request), credentials: true }),
  readMembers,
);

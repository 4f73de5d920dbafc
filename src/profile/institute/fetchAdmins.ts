import { ask } from '@/core/api/ask';
import { Apis } from '@/core/api/endpoints';
import { readAdmins } from '@/core/records/profiles';
import { createLoader } from '@/core/store/createLoader';
import { adminsFailed, adminsFetched } from '@/core/store/institute';

/** The administrators of an institute. */
export const fetchAdmins = createLoader(
  ask((instituteId: string | undefined) => ({ url: Apis.GETAdmins({ instituteId }) }), readAdmins),
  { success: adminsFetched, failure: adminsFailed },
);

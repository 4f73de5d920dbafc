import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/records';
import { usableReply } from '@/core/api/usableReply';
import { createLoader } from '@/core/store/createLoader';
import { adminsFailed, adminsFetched } from '@/core/store/institute';
import type { AdminEntry } from '@/core/store/records';

const getAdmins = call<[instituteId: string | undefined], ApiEnvelope<AdminEntry[]>>(
  (instituteId) => ({ url: Apis.GETAdmins({ instituteId }) }),
  { acceptedOnly: true },
);

/** The administrators of an institute. */
export const fetchAdmins = createLoader(
  async (instituteId: string | undefined) => usableReply(await getAdmins(instituteId)).body,
  { success: adminsFetched, failure: adminsFailed },
);

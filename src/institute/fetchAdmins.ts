import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/records';
import { createLoader } from '@/core/store/createLoader';
import { adminsFailed, adminsFetched } from '@/core/store/institute';
import type { AdminEntry } from '@/core/store/records';

const getAdmins = call<[instituteId: string | undefined], ApiEnvelope<AdminEntry[]>>(
  (instituteId) => ({ url: Apis.GETAdmins({ instituteId }) }),
  { acceptedOnly: true },
);

async function askAdmins(instituteId: string | undefined) {
  const reply = await getAdmins(instituteId);
  if (!reply) throw new Error('No usable reply');
  return reply.body;
}

/** The administrators of an institute. */
export const fetchAdmins = createLoader(askAdmins, { success: adminsFetched, failure: adminsFailed });

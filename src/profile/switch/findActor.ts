import { Refusal } from '@/core/api/refusal';
import { type LinkedProfile, readProfile } from '@/core/records/profiles';
import type { ActorRecord } from '@/core/session/acting';
import {
  getFacultyDataByInstitudeId,
  getInstituteDataByCustomUrl,
  getStudentDataByCustomUrl,
} from '@/core/session/profiles';
import type { ActorKind } from './rules';

const lookUps = {
  INSTITUTE: ({ customUrl }: LinkedProfile, userId: string | undefined) =>
    getInstituteDataByCustomUrl(customUrl, userId),
  FACULTY: ({ userId }: LinkedProfile) => getFacultyDataByInstitudeId(userId),
  CANDIDATE: ({ customUrl }: LinkedProfile) => getStudentDataByCustomUrl(customUrl),
};

/** The record under which an account acts as one of its linked profiles. `userId` is the account's own. */
export async function findActor(
  entry: LinkedProfile,
  kind: ActorKind,
  userId: string | undefined,
): Promise<ActorRecord> {
  const reply = await lookUps[kind](entry, userId);
  const found = reply?.statusCode === 200 ? readProfile(reply.body) : null;
  if (!found) throw new Refusal(reply?.message);
  // An institute's record is the same for all its administrators.
  return kind === 'INSTITUTE' ? { ...found, adminId: entry.id, instituteId: entry.instituteId } : found;
}

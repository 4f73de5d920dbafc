import { useLoad } from '@/core/api/useLoad';
import { userDataCommunicator } from '@/core/events';
import type { CustomUrlProfile } from '@/core/records/profiles';
import { announcedReader, type StoredSession } from '@/core/session';
import { getUniqueId } from '@/device/deviceInfo';
import { useQuizPlayer } from '../useQuizPlayer';

type ReaderRule = (profile: CustomUrlProfile | null, session: StoredSession, deviceId: string) => string | undefined;

export type ReaderRules = {
  /** Whose categories are shown. */
  shownOf: ReaderRule;
  /** Whose quiz and settings are changed. */
  changedOf: ReaderRule;
};

/** The ids by which the service knows the reader; nothing until they are known, and an empty text where there is none. */
export function useQuizReaders({ shownOf, changedOf }: ReaderRules) {
  const { session, profile } = useQuizPlayer((found) =>
    userDataCommunicator.emit('user', { data: announcedReader(found) }),
  );
  const { data: deviceId } = useLoad(['device id'], getUniqueId);

  if (!session || deviceId === undefined) return {};
  return {
    shownId: shownOf(profile, session, deviceId) ?? '',
    changedId: changedOf(profile, session, deviceId) ?? '',
  };
}

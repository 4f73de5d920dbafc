import { describeFailure } from '@/core/api/describeFailure';
import { type Identity, linkedQuizUserId, readIdentity } from '@/core/session';
import type { AppDispatch, RootState } from '@/core/store';
import { quizCardRead } from '@/core/store/quizNews';
import type { CustomUrlProfile } from '@/core/store/records';
import { getUniqueId } from '@/device/deviceInfo';
import { recordCardView } from '@/quiz/recordCardView';
import type { AudioTrack } from './audioTracks';

/** Under whose id articles are heard, and the daily quiz is loaded from the player; empty for a visitor. */
export function listenerId({ user, previousUser }: Identity, profile: CustomUrlProfile | null, deviceId: string) {
  if (!previousUser) return linkedQuizUserId(profile) || user?.userId || '';
  const student = user?.type === 'CANDIDATE' ? undefined : user?.studentList?.[0];
  return student?.userId || user?.userId || deviceId;
}

export const readListenerId = () => async (_: AppDispatch, getState: () => RootState) =>
  listenerId(await readIdentity(), getState().userCustomUrlData.data, await getUniqueId());

/** Tells the service that an article was heard. Nobody waits for it: in the daily quiz it counts as read at once. */
export const recordHeard = (track: AudioTrack) => async (dispatch: AppDispatch) => {
  if (track.id) dispatch(quizCardRead(track.id));
  try {
    await recordCardView({ id: track.id, category: track.genre }, await dispatch(readListenerId()));
  } catch (problem) {
    console.warn('Article not recorded as heard:', describeFailure(problem));
  }
};

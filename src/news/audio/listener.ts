import { describeFailure } from '@/core/api/describeFailure';
import { listenerId, readStoredSession } from '@/core/session';
import type { AppDispatch, RootState } from '@/core/store';
import { quizCardRead } from '@/core/store/quizNews';
import { getUniqueId } from '@/device/deviceInfo';
import { recordCardView } from '@/quiz/recordCardView';
import type { AudioTrack } from './audioTracks';

export const readListenerId = () => async (_: AppDispatch, getState: () => RootState) =>
  listenerId(await readStoredSession(), getState().userCustomUrlData.data, await getUniqueId());

/** Tells the service that an article was heard. Nobody waits for it: in the daily quiz it counts as read at once. */
export const recordHeard = (track: AudioTrack) => async (dispatch: AppDispatch) => {
  if (track.id) dispatch(quizCardRead(track.id));
  try {
    await recordCardView({ id: track.id, category: track.genre }, await dispatch(readListenerId()));
  } catch (problem) {
    console.warn('Article not recorded as heard:', describeFailure(problem));
  }
};

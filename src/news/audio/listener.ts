import { describeFailure } from '@/core/api/describeFailure';
import { type Identity, linkedQuizUserId, readIdentity, type UserDetails } from '@/core/session';
import type { AppDispatch, RootState } from '@/core/store';
import type { CustomUrlProfile, LinkedProfile } from '@/core/store/records';
import { getUniqueId } from '@/device/deviceInfo';
import { articleViewedByUser } from '@/quiz/api';
import type { AudioTrack } from './audioTracks';

type Listener = Identity & { user: (UserDetails & { studentList?: LinkedProfile[] }) | null };

/** Under whose id articles are heard, and the daily quiz is loaded from the player; empty for a visitor. */
export function listenerId({ user, previousUser }: Listener, profile: CustomUrlProfile | null, deviceId: string) {
  if (!previousUser) return linkedQuizUserId(profile) || user?.userId || '';
  const student = user?.type === 'CANDIDATE' ? undefined : user?.studentList?.[0];
  return student?.userId || user?.userId || deviceId;
}

/** An individual who reads as a student is counted in the student's class. */
export function classOf({ user }: Listener, profile: CustomUrlProfile | null) {
  const student = profile?.studentList?.[0];
  if (user?.type !== 'INDIVIDUAL' || student?.type !== 'CANDIDATE') return {};
  return { studentClass: student.studentClass, instituteId: student.instituteId };
}

export const readListenerId = () => async (_: AppDispatch, getState: () => RootState) =>
  listenerId(await readIdentity(), getState().userCustomUrlData.data, await getUniqueId());

/** Tells the service that an article was heard. Nobody waits for it. */
export const recordHeard = (track: AudioTrack) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const createTime = Date.now();
  try {
    await articleViewedByUser({
      userId: await dispatch(readListenerId()),
      articleId: track.id,
      eventType: 'QUIZ_CARD',
      createTime,
      category: track.genre,
      ...classOf(await readIdentity(), getState().userCustomUrlData.data),
    });
  } catch (problem) {
    console.warn('Article not recorded as heard:', describeFailure(problem));
  }
};

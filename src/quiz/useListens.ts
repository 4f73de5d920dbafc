import { useLoad } from '@/core/api/useLoad';
import { getCheckAudioEligiblity } from './api';

export const listensKey = (userId: string | undefined) => ['listens to the news', userId];

/** Whether somebody listens to the news; not asked for a visitor. */
export const useListens = (userId: string | undefined) =>
  useLoad(listensKey(userId), () => getCheckAudioEligiblity(userId ?? ''), { enabled: Boolean(userId) });

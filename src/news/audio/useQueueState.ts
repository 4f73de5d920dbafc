import { useSyncExternalStore } from 'react';
import { audioQueue } from '@/device/audioQueue';
import type { QueueState } from '@/device/createAudioQueue';

/** One value of the player, so that only what shows the time is drawn anew with it. */
export const useQueueState = <Name extends keyof QueueState>(name: Name) =>
  useSyncExternalStore(audioQueue.subscribe, () => audioQueue.getState()[name]);

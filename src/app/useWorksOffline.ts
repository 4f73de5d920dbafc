import { useSyncExternalStore } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange);

/** Whether the screen in front goes on without a connection: the time of an attempt does, and so must the candidate. */
export const useWorksOffline = () =>
  useSyncExternalStore(
    subscribe,
    () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'StudentAttemptAssessment',
  );

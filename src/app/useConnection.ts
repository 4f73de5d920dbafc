import { useCallback, useEffect, useState } from 'react';
import { updateTopics } from '@/core/push/topics';
import { isConnected, onConnectionChange } from '@/device/network';

/** Whether the device is connected; `retry` asks it once more. */
export function useConnection() {
  const [connected, setConnected] = useState(true);
  const retry = useCallback(async () => setConnected(await isConnected()), []);

  useEffect(() => onConnectionChange(setConnected), []);
  // Who signed out without a connection is still on the account's topic.
  useEffect(() => {
    if (connected) updateTopics();
  }, [connected]);

  return { connected, retry };
}

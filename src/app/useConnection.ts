import { useCallback, useEffect, useState } from 'react';
import { isConnected, onConnectionChange } from '@/device/network';

/** Whether the device is connected; `retry` asks it once more. */
export function useConnection() {
  const [connected, setConnected] = useState(true);
  const retry = useCallback(async () => setConnected(await isConnected()), []);

  useEffect(() => onConnectionChange(setConnected), []);

  return { connected, retry };
}

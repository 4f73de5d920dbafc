/** Hears of every change of the connection, and at once how it is now. */
export function onConnectionChange(listener: (connected: boolean) => void) {
  const report = () => listener(navigator.onLine);
  report();
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
}

export const isConnected = async () => navigator.onLine;

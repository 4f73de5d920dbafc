/** Calls back when another tab of the browser has given one of the stored texts another value. */
export function onChangedElsewhere(keys: readonly string[], onChange: () => void) {
  const read = () => keys.map((key) => localStorage.getItem(key) ?? '').join('\n');
  let atLeaving = '';

  const handleStorage = ({ key, oldValue, newValue }: StorageEvent) => {
    if (key && keys.includes(key) && (oldValue ?? '') !== (newValue ?? '')) onChange();
  };
  // A page that was left hears nothing, and the browser's back button may bring it back just as it was.
  const handleLeaving = () => {
    atLeaving = read();
  };
  const handleReturn = ({ persisted }: PageTransitionEvent) => {
    if (persisted && read() !== atLeaving) onChange();
  };

  window.addEventListener('storage', handleStorage);
  window.addEventListener('pagehide', handleLeaving);
  window.addEventListener('pageshow', handleReturn);
  return () => {
    window.removeEventListener('storage', handleStorage);
    window.removeEventListener('pagehide', handleLeaving);
    window.removeEventListener('pageshow', handleReturn);
  };
}

/** Calls back when another tab of the browser has given a stored text another value. */
export function onChangedElsewhere(key: string, onChange: () => void) {
  const listen = ({ key: changed, oldValue, newValue }: StorageEvent) => {
    if (changed === key && (oldValue ?? '') !== (newValue ?? '')) onChange();
  };
  window.addEventListener('storage', listen);
  return () => window.removeEventListener('storage', listen);
}

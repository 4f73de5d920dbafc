import { useSyncExternalStore } from 'react';

/** A list outside any component, that components anywhere in the app follow. */
export function createSharedList<Item>() {
  let items: readonly Item[] = [];
  const listeners = new Set<() => void>();

  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  return {
    change(update: (items: readonly Item[]) => readonly Item[]) {
      items = update(items);
      for (const listener of listeners) listener();
    },
    /** Draws the component again when what it reads of the list is another. */
    useValue: <Value>(read: (items: readonly Item[]) => Value) => useSyncExternalStore(subscribe, () => read(items)),
  };
}

import { useSyncExternalStore } from 'react';

export type AlertButton = { text: string; onPress?: () => void };
type Alert = { title: string; message: string; buttons: AlertButton[] };

let waiting: Alert[] = [];
const listeners = new Set<() => void>();

function change(next: Alert[]) {
  waiting = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Shows a message over any screen, also in a browser; several wait for one another. */
export function showAlert(title: string, message: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  change([...waiting, { title, message, buttons }]);
}

/** Closes the alert on show, as its button does. */
export function closeAlert(button?: AlertButton) {
  change(waiting.slice(1));
  button?.onPress?.();
}

export const useCurrentAlert = () => useSyncExternalStore(subscribe, () => waiting.at(0));

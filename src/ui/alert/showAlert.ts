import { createSharedList } from '../createSharedList';

export type AlertButton = { text: string; onPress?: () => void };
type Alert = { title: string; message: string; buttons: AlertButton[] };

const waiting = createSharedList<Alert>();

/** Shows a message over any screen, also in a browser; several wait for one another. */
export function showAlert(title: string, message: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  waiting.change((alerts) => [...alerts, { title, message, buttons }]);
}

/** Closes the alert on show, as its button does. */
export function closeAlert(button?: AlertButton) {
  waiting.change((alerts) => alerts.slice(1));
  button?.onPress?.();
}

export const useCurrentAlert = () => waiting.useValue((alerts) => alerts.at(0));

import { DeviceEventEmitter } from 'react-native';

let reported = false;

/** The app-wide event "sessionExpired": at most one for each signed-in session. */
export const sessionExpiry = {
  report() {
    if (reported) return;
    reported = true;
    DeviceEventEmitter.emit('sessionExpired', { data: 'sessionExpired' });
    console.log(':::: sessionExpired :::');
  },
  /** A new session can expire again. */
  arm() {
    reported = false;
  },
  addListener: (listener: () => void) => DeviceEventEmitter.addListener('sessionExpired', listener),
};

import { DeviceEventEmitter } from 'react-native';

let reportedSession: number | undefined;

/** The app-wide event "sessionExpired": at most one for each session. */
export const sessionExpiry = {
  report(session: number) {
    if (reportedSession === session) return;
    reportedSession = session;
    DeviceEventEmitter.emit('sessionExpired', { data: 'sessionExpired' });
    console.log(':::: sessionExpired :::');
  },
  addListener: (listener: () => void) => DeviceEventEmitter.addListener('sessionExpired', listener),
};

import { DeviceEventEmitter } from 'react-native';
import type { UserDetails } from './session/records';

type UserEvent = { data: UserDetails | null };

/** Tells screens that are open side by side who the current reader is. */
export const userDataCommunicator = {
  addListener: (event: 'user', listener: (payload: UserEvent) => void) =>
    DeviceEventEmitter.addListener(event, listener),
  emit: (event: 'user', payload: UserEvent) => DeviceEventEmitter.emit(event, payload),
};

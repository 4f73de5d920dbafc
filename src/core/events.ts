import { DeviceEventEmitter } from 'react-native';
import type { UserDetails } from './session/records';

type UserEvent = { data: UserDetails | null };

/** Tells screens that are open side by side who the current reader is. */
export const userDataCommunicator = {
  addListener: (event: 'user', listener: (payload: UserEvent) => void) =>
    DeviceEventEmitter.addListener(event, listener),
  emit: (event: 'user', payload: UserEvent) => DeviceEventEmitter.emit(event, payload),
};

/** The reader has changed the news filter, and the store's lists are being loaded again. */
export const filterChange = {
  report: () => DeviceEventEmitter.emit('applyFilter', {}),
  addListener: (listener: () => void) => DeviceEventEmitter.addListener('applyFilter', listener),
};

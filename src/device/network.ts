import NetInfo from '@react-native-community/netinfo';

/** Hears of every change of the connection; an unknown state counts as none. */
export const onConnectionChange = (listener: (connected: boolean) => void) =>
  NetInfo.addEventListener((report) => listener(report.isConnected === true));

export const isConnected = async () => (await NetInfo.fetch()).isConnected === true;

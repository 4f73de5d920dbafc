import NetInfo from '@react-native-community/netinfo';

/** Hears of every change of the connection. A phone that has just started may not know yet, so it is asked once more. */
export const onConnectionChange = (listener: (connected: boolean) => void) =>
  NetInfo.addEventListener(async (report) => {
    const { isConnected } = report.type === 'unknown' ? await NetInfo.refresh() : report;
    listener(isConnected === true);
  });

export const isConnected = async () => (await NetInfo.refresh()).isConnected === true;

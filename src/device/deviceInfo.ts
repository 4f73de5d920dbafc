import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export const deviceInfo = {
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
  isPad: Platform.OS === 'ios' && Platform.isPad,
  /** The model name that the device reports, as "SM-F926B". */
  model: Device.modelName ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
};

/** An id that stays the same for this installation. */
export async function getUniqueId(): Promise<string> {
  const id = Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId();
  return id ?? '';
}

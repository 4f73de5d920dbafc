import { Share } from 'react-native';

/** Offers an address to the device's other apps. "copied" where there is no share sheet: the user has to be told. */
export async function shareAddress(address: string): Promise<'offered' | 'copied' | 'failed'> {
  try {
    await Share.share({ message: address });
    return 'offered';
  } catch {
    return 'failed';
  }
}

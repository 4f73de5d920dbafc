import type { GestureResponderEvent } from 'react-native';
import { openAddress } from '@/device/openAddress';

/** Makes a text a link. In a browser only one with an address can be reached and opened by keyboard. */
export const linkTo = (address: string, open: () => void = () => openAddress(address)) => ({
  accessibilityRole: 'link' as const,
  href: address,
  onPress: (event: GestureResponderEvent) => {
    event.preventDefault();
    open();
  },
});

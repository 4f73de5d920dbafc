import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** The height of the system's bar at the foot of a phone; what stands at the foot of a dialog leaves it free. */
export const useBottomInset = () => useContext(SafeAreaInsetsContext)?.bottom ?? 0;

import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** False for people who asked their device for less motion, and until that is known. */
export function useMotionAllowed() {
  const [allowed, setAllowed] = useState(false);

  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(
      (reduced) => setAllowed(!reduced),
      () => setAllowed(true),
    );
  }, []);

  return allowed;
}

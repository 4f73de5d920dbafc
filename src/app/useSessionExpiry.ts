import { useEffect } from 'react';
import { resetToLanding } from '@/core/navigation/navigationRef';
import { auth_service } from '@/core/session';
import { sessionExpiry } from '@/core/session/sessionExpiry';

const RESET_DELAY = 500;

async function endSession() {
  await auth_service.endSession();
  setTimeout(resetToLanding, RESET_DELAY);
}

/** Signs the user out and shows the public page once the backend no longer renews the session. */
export function useSessionExpiry() {
  useEffect(() => {
    const subscription = sessionExpiry.addListener(endSession);
    return () => subscription.remove();
  }, []);
}

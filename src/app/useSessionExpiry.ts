import { useEffect } from 'react';
import { resetToLanding } from '@/core/navigation/navigationRef';
import { auth_service } from '@/core/session';
import { sessionExpiry } from '@/core/session/sessionExpiry';
import { LAST_ACCOUNT_KEY } from '@/core/session/startSession';
import { onChangedElsewhere } from '@/device/otherTabs';
import { reloadApp } from '@/device/reloadApp';

const RESET_DELAY = 500;

async function endSession() {
  await auth_service.endSession();
  setTimeout(resetToLanding, RESET_DELAY);
}

/**
 * Signs the user out and shows the public page once the backend no longer renews the session.
 * Starts the app anew when somebody has signed in or out in another tab of the browser.
 */
export function useSessionExpiry() {
  useEffect(() => {
    const subscription = sessionExpiry.addListener(endSession);
    return () => subscription.remove();
  }, []);
  useEffect(() => onChangedElsewhere(LAST_ACCOUNT_KEY, reloadApp), []);
}

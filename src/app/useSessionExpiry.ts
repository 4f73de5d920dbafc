import { useEffect } from 'react';
import { auth_service } from '@/core/session';
import { openLanding } from '@/core/session/openStart';
import { sessionExpiry } from '@/core/session/sessionExpiry';
import { LAST_ACCOUNT_KEY } from '@/core/session/startSession';
import { onChangedElsewhere } from '@/device/otherTabs';
import { reloadApp } from '@/device/reloadApp';

async function endSession() {
  await auth_service.endSession();
  await openLanding();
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

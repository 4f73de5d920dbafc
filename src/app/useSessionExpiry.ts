import { useEffect } from 'react';
import { resetTo } from '@/core/navigation/navigationRef';
import { auth_service } from '@/core/session';
import { openLanding } from '@/core/session/openStart';
import { sessionExpiry } from '@/core/session/sessionExpiry';
import { dropLoaded, LAST_ACCOUNT_KEY } from '@/core/session/startSession';
import { accountChanged } from '@/core/store/resets';
import { onChangedElsewhere } from '@/device/otherTabs';
import { reloadApp } from '@/device/reloadApp';
import { storage } from '@/device/storage';

async function endSession() {
  await auth_service.endSession();
  await openLanding();
}

/** Starts the app anew. Until the browser has done so, what this tab's user had open is neither shown nor stored. */
function startAnew() {
  storage.close();
  dropLoaded(accountChanged());
  resetTo('Splash');
  reloadApp();
}

/**
 * Signs the user out and shows the public page once the backend no longer renews the session.
 * Starts the app anew when somebody has signed in or out, or acts as another profile, in another tab of the browser.
 */
export function useSessionExpiry() {
  useEffect(() => {
    const subscription = sessionExpiry.addListener(endSession);
    return () => subscription.remove();
  }, []);
  useEffect(() => onChangedElsewhere([LAST_ACCOUNT_KEY, 'previousUserData'], startAnew), []);
}

import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { GetVersion } from '@/core/api/GetVersion';
import { pause } from '@/core/pause';
import { settings } from '@/core/settings';
import { deviceInfo } from '@/device/deviceInfo';
import { openAddress } from '@/device/openAddress';

const storePage = Platform.OS === 'ios' ? settings.APPSTORE_URL : settings.PLAYSTORE_URL;

/** Whether the store has another version than this one; nothing where that could not be learned. */
async function hasOtherVersion() {
  // A page is always the newest.
  if (Platform.OS === 'web') return false;
  const reply = await GetVersion.getVersion();
  if (!reply) return undefined;
  if (reply.statusCode !== 200 || !reply.body) return undefined;
  const published = Platform.OS === 'ios' ? reply.body.iphone : reply.body.android;
  return Boolean(published) && published !== deviceInfo.appVersion;
}

/** Offers a newer version of the app once. `onGoOn` is called when there is none, or the user wants it later. */
export function useUpdateCheck(onGoOn: () => void) {
  const [visible, setVisible] = useState(false);
  const goOn = useEffectEvent(onGoOn);

  useEffect(() => {
    let left = false;
    hasOtherVersion().then(async (hasOther) => {
      if (hasOther) await pause(1000);
      if (left) return;
      if (hasOther) setVisible(true);
      else if (hasOther === false) goOn();
    });
    return () => {
      left = true;
    };
  }, []);

  return {
    visible,
    onClose() {
      setVisible(false);
      openAddress(storePage);
    },
    onClosePop() {
      setVisible(false);
      onGoOn();
    },
  };
}

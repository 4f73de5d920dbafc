import { TurboModuleRegistry } from 'react-native';

export type { PushMessage } from './pushService';

function load() {
  // Its libraries throw as soon as they are imported where their native part is missing.
  const { pushService }: typeof import('./pushService') = require('./pushService');
  return pushService;
}

/** Push messages; null in a build without the messaging service's files (react-native.config.js). */
export const push = TurboModuleRegistry.get('NativeRNFBTurboMessaging') ? load() : null;

import type { ExpoConfig } from 'expo/config';
import { hasMessaging } from './react-native.config';

const messagingPlugins: ExpoConfig['plugins'] = [
  '@react-native-firebase/app',
  // The service's iOS library links only this way.
  ['expo-build-properties', { ios: { useFrameworks: 'dynamic' } }],
  [
    'react-native-notify-kit',
    {
      android: { icons: [{ name: 'notification_icon', path: './assets/images/notification-icon.png', type: 'small' }] },
    },
  ],
];

const config: ExpoConfig = {
  name: 'zentrovia',
  slug: 'zentrovia',
  scheme: 'zentrovia',
  version: '1.0.0',
  orientation: 'portrait',
  icon: './assets/images/icon.png',
  userInterfaceStyle: 'light',
  ios: {
    bundleIdentifier: 'com.zentrovia.app',
    supportsTablet: true,
    ...(hasMessaging && {
      googleServicesFile: './GoogleService-Info.plist',
      entitlements: { 'aps-environment': 'production' },
      infoPlist: { UIBackgroundModes: ['remote-notification'] },
    }),
  },
  android: {
    package: 'com.zentrovia.app',
    adaptiveIcon: {
      backgroundColor: '#045BAA',
      foregroundImage: './assets/images/adaptive-foreground.png',
      monochromeImage: './assets/images/adaptive-monochrome.png',
    },
    ...(hasMessaging && {
      googleServicesFile: './google-services.json',
      // The notification library asks for it, for alarms that the app does not set.
      blockedPermissions: ['android.permission.SCHEDULE_EXACT_ALARM'],
    }),
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/images/favicon.png', name: 'zentrovia' },
  plugins: [
    'expo-asset',
    'expo-secure-store',
    [
      'expo-font',
      {
        fonts: ['Regular', 'Bold', 'Medium', 'SemiBold', 'Italic']
          .map((weight) => `./assets/fonts/Poppins-${weight}.ttf`)
          .concat('./assets/fonts/zentrovia.ttf'),
      },
    ],
    ['expo-splash-screen', { image: './assets/images/logo-mark.png', imageWidth: 200, backgroundColor: '#FFFFFF' }],
    ...(hasMessaging ? messagingPlugins : []),
  ],
};

export default config;

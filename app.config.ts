import type { ExpoConfig } from 'expo/config';
import { hasMessaging } from './react-native.config';

const messagingPlugins: ExpoConfig['plugins'] = [
  '@react-native-firebase/app',
  // For the messages that Android shows by itself; without it their icon is a plain square.
  ['@react-native-firebase/messaging', { android: { notificationIcon: './assets/images/notification-icon.png' } }],
  // The service's iOS library links only this way.
  ['expo-build-properties', { ios: { useFrameworks: 'dynamic' } }],
  [
    'react-native-notify-kit',
    {
      android: { icons: [{ name: 'notification_icon', path: './assets/images/notification-icon.png', type: 'small' }] },
    },
  ],
];

/** The secure addresses of the web app and the website: on a phone their links open the app. */
const linkedSites = [
  process.env.EXPO_PUBLIC_WEB_APP_BASE_URL,
  process.env.EXPO_PUBLIC_WEB_BASE_URL,
  process.env.EXPO_PUBLIC_GROUP_WEB_APP_BASE_URL,
  process.env.EXPO_PUBLIC_GROUP_WEB_BASE_URL,
].flatMap((address) => (address?.startsWith('https://') ? new URL(address) : []));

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
    associatedDomains: linkedSites.map(({ host }) => `applinks:${host}`),
    ...(hasMessaging && {
      googleServicesFile: './GoogleService-Info.plist',
      entitlements: { 'aps-environment': 'production' },
      infoPlist: { UIBackgroundModes: ['remote-notification'] },
    }),
  },
  android: {
    package: 'com.zentrovia.app',
    // Only pages that the app has a screen for.
    intentFilters: linkedSites.map(({ host, pathname }) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: ['flash-cards/', 'details/', 'community/details/', 'forum/details/'].map((page) => ({
        scheme: 'https',
        host,
        pathPrefix: pathname + page,
      })),
    })),
    adaptiveIcon: {
      backgroundColor: '#045BAA',
      foregroundImage: './assets/images/adaptive-foreground.png',
      monochromeImage: './assets/images/adaptive-monochrome.png',
    },
    // Libraries ask for them: alarms that the app does not set, and files that it does not touch.
    blockedPermissions: [
      'SCHEDULE_EXACT_ALARM',
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
      'DOWNLOAD_WITHOUT_NOTIFICATION',
    ].map((name) => `android.permission.${name}`),
    ...(hasMessaging && { googleServicesFile: './google-services.json' }),
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/images/favicon.png', name: 'Zentrovia' },
  plugins: [
    'expo-asset',
    // Plays on while the phone is locked; the app records nothing.
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false }],
    'expo-image',
    ['expo-image-picker', { cameraPermission: false, microphonePermission: false }],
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

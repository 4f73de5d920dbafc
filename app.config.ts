import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'zentrovia',
  slug: 'zentrovia',
  scheme: 'zentrovia',
  version: '1.0.0',
  orientation: 'portrait',
  icon: './assets/images/icon.png',
  userInterfaceStyle: 'light',
  ios: { bundleIdentifier: 'com.zentrovia.app', supportsTablet: true },
  android: {
    package: 'com.zentrovia.app',
    adaptiveIcon: {
      backgroundColor: '#045BAA',
      foregroundImage: './assets/images/adaptive-foreground.png',
      monochromeImage: './assets/images/adaptive-monochrome.png',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/images/favicon.png', name: 'zentrovia' },
  plugins: [
    'expo-asset',
    'expo-secure-store',
    ['expo-splash-screen', { image: './assets/images/logo-mark.png', imageWidth: 200, backgroundColor: '#FFFFFF' }],
  ],
};

export default config;

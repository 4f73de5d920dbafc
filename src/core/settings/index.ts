import { readSettings } from './readSettings';

// Written out one by one: the bundler replaces only the full expression.
export const settings = readSettings({
  API_AUTH_URL: process.env.EXPO_PUBLIC_API_AUTH_URL,
  API_URL: process.env.EXPO_PUBLIC_API_URL,
  ENV_TYPE: process.env.EXPO_PUBLIC_ENV_TYPE,
  DECRYPTION_REQUIRED: process.env.EXPO_PUBLIC_DECRYPTION_REQUIRED,
  SECRET_KEY: process.env.EXPO_PUBLIC_SECRET_KEY,
  SECRET_IV: process.env.EXPO_PUBLIC_SECRET_IV,
  WEB_APP_BASE_URL: process.env.EXPO_PUBLIC_WEB_APP_BASE_URL,
  WEB_BASE_URL: process.env.EXPO_PUBLIC_WEB_BASE_URL,
  WEB_STORE_BASE_URL: process.env.EXPO_PUBLIC_WEB_STORE_BASE_URL,
  IMAGE_BASE_URL: process.env.EXPO_PUBLIC_IMAGE_BASE_URL,
  GROUP_WEB_APP_BASE_URL: process.env.EXPO_PUBLIC_GROUP_WEB_APP_BASE_URL,
  GROUP_WEB_BASE_URL: process.env.EXPO_PUBLIC_GROUP_WEB_BASE_URL,
  PLAYSTORE_URL: process.env.EXPO_PUBLIC_PLAYSTORE_URL,
  APPSTORE_URL: process.env.EXPO_PUBLIC_APPSTORE_URL,
  BLOCKED_HOSTS: process.env.EXPO_PUBLIC_BLOCKED_HOSTS,
});

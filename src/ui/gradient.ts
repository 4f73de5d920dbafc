import { Platform, type ViewStyle } from 'react-native';

/** A CSS gradient as a background; browsers and phones know it by different names. */
export const gradient = (css: string): ViewStyle => ({
  [Platform.OS === 'web' ? 'backgroundImage' : 'experimental_backgroundImage']: css,
});

import { Dimensions, PixelRatio } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The window as it was at start: every size of the app is computed from it once. */
export const appWindow = { width, height, pixelRatio: PixelRatio.get() };

import { Dimensions, PixelRatio } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The window at start, held upright: every size of the app is computed from it once. */
export const appWindow = {
  width: Math.min(width, height),
  height: Math.max(width, height),
  pixelRatio: PixelRatio.get(),
};

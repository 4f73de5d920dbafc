import { Platform } from 'react-native';
import { appWindow } from '@/device/window';

const DESIGN_WIDTH = 350;
const DESIGN_HEIGHT = 680;
const FONT_DESIGN_WIDTH = 320;

/** The scaling functions for one window; Math.round takes an exact half up, also for negative offsets. */
export function scalingFor({ width, height, pixelRatio }: typeof appWindow, isIos: boolean) {
  const scale = (size: number) => Math.round((width / DESIGN_WIDTH) * size);
  const verticalScale = (size: number) => Math.round((height / DESIGN_HEIGHT) * size);
  return {
    scale,
    verticalScale,
    moderateScale: (size: number, factor = 1) => Math.round(size + (scale(size) - size) * factor),
    verticalModerateScale: (size: number, factor = 1) => Math.round(size + (verticalScale(size) - size) * factor),
    normalize(size: number) {
      const nearestPixel = Math.round(((size * width) / FONT_DESIGN_WIDTH) * pixelRatio) / pixelRatio;
      return Math.round(nearestPixel) - (isIos ? 0 : 2);
    },
  };
}

export const { scale, verticalScale, moderateScale, verticalModerateScale, normalize } = scalingFor(
  appWindow,
  Platform.OS === 'ios',
);

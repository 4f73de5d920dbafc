import { moderateScale } from '@/core/theme';

/** How far the "LOGIN" tab reaches into the screen. */
export const TAB_WIDTH = moderateScale(28);

/** Beside texts, so that the tab never covers any. */
export const GUTTER = TAB_WIDTH;

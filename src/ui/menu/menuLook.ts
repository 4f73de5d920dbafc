import { colors, isTablet, moderateScale } from '@/core/theme';

/** What the rows and groups of all menus share. */
export const menuLook = {
  iconSize: moderateScale(isTablet ? 12 : 20),
  markSize: moderateScale(isTablet ? 8 : 14),
  gap: moderateScale(isTablet ? 8 : 14),
  /** The line below a row or an open group. */
  end: { borderBottomColor: colors.transparentBlack, borderBottomWidth: 1 },
} as const;

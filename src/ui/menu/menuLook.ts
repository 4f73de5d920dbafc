import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';

const gap = moderateScale(isTablet ? 8 : 14);

/** What the rows and groups of all menus share. */
export const menuLook = {
  iconSize: moderateScale(isTablet ? 12 : 20),
  markSize: moderateScale(isTablet ? 8 : 14),
  gap,
  row: { alignItems: 'center', flexDirection: 'row', gap, minHeight: 52, paddingVertical: 8 },
  label: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  /** The line below a row or an open group. */
  end: { borderBottomColor: colors.transparentBlack, borderBottomWidth: 1 },
} as const;

import { isTablet, moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';

/** Of a post or forum in a list that only leads to it. */
export const listCard = {
  ...cardLook,
  alignSelf: 'center',
  gap: 10,
  maxWidth: moderateScale(isTablet ? 280 : 360),
  padding: moderateScale(14),
  width: '100%',
} as const;

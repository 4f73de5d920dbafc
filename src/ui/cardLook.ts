import { colors } from '@/core/theme';

/** Of a white card that stands out from the page. */
export const cardLook = {
  backgroundColor: colors.primaryWhite,
  borderRadius: 10,
  boxShadow: '0 2px 6px #00000026',
} as const;

import { colors } from '@/core/theme';
import { AppIcon } from '../icons/AppIcon';

/** Stands beside what has been verified. */
export const VerifiedMark = () => <AppIcon name="Logo-Tick" size={18} color={colors.lightGreen} />;

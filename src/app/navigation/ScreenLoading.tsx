import { colors } from '@/core/theme';
import { useLasting } from '@/ui/useLasting';
import { Waiting } from '@/ui/Waiting';

/** Shown while a screen's code arrives: nothing at first, for that mostly takes a moment. */
export const ScreenLoading = () => useLasting(true, 400) && <Waiting color={colors.Highlight} centred />;

import type { ReactNode } from 'react';
import { ScrollRow } from '@/ui/ScrollRow';
import { SIDE_SPACE } from './Section';

/** Cards side by side that scroll past the screen's edge. */
export const CardRow = ({ children }: { children: ReactNode }) => (
  <ScrollRow contentContainerStyle={rowSpace}>{children}</ScrollRow>
);

export const CARD_GAP = 14;

/** The shadows of the cards lie within. */
export const rowSpace = { gap: CARD_GAP, paddingHorizontal: SIDE_SPACE, paddingVertical: 12 };

import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SIDE_SPACE } from './Section';

/** Cards side by side that scroll past the screen's edge. */
export function CardRow({ children }: { children: ReactNode }) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {children}
    </ScrollView>
  );
}

export const CARD_GAP = 14;

const styles = StyleSheet.create({
  // The shadows of the cards lie within.
  row: { gap: CARD_GAP, paddingHorizontal: SIDE_SPACE, paddingVertical: 12 },
});

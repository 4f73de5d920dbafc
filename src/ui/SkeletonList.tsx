import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Shimmer } from './Shimmer';

const CARDS = ['1', '2', '3', '4', '5'];

/** Five copies of a placeholder card in place of a list while it loads. */
export function SkeletonList({ card, style }: { card: ReactNode; style?: StyleProp<ViewStyle> }) {
  return (
    <Shimmer style={[styles.list, style]}>
      {CARDS.map((key) => (
        <View key={key}>{card}</View>
      ))}
    </Shimmer>
  );
}

const styles = StyleSheet.create({
  list: { flexShrink: 1, gap: 20, overflow: 'hidden' },
});

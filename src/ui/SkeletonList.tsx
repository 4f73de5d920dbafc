import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Shimmer } from './Shimmer';

type SkeletonListProps = { card: ReactNode; count?: number; style?: StyleProp<ViewStyle> };

/** Copies of a placeholder card in place of a list while it loads. */
export function SkeletonList({ card, count = 5, style }: SkeletonListProps) {
  return (
    <Shimmer style={[styles.list, style]}>
      {Array.from({ length: count }, (_, place) => (
        <View key={String(place)}>{card}</View>
      ))}
    </Shimmer>
  );
}

const styles = StyleSheet.create({
  list: { flexShrink: 1, gap: 20, overflow: 'hidden' },
});

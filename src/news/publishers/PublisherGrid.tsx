/*
 * Lays publisher cards out in a wrapping row whose fixed width holds exactly `columns` of them.
 */
import { StyleSheet, View } from 'react-native';
import type { Publication } from '@/core/records/articles';
import { NewsPublication, publicationSize } from './NewsPublication';

type PublisherGridProps = { publishers: readonly Publication[]; columns?: number };

/**
 * With cards 100 wide, two columns need 2 * (100 + 10) - 10 = 210: two cards and the one gap
 * between them. Titles are the keys, so they must differ.
 */
export function PublisherGrid({ publishers, columns = 2 }: PublisherGridProps) {
  return (
    <View style={[styles.grid, { width: columns * (publicationSize.width + GAP) - GAP }]}>
      {publishers.map((publication) => (
        <NewsPublication key={publication.title} item={publication} />
      ))}
    </View>
  );
}

const GAP = 10;

const styles = StyleSheet.create({
  grid: { alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
});

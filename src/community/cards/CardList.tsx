import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { LongList } from '@/ui/LongList';
import { NoCards, type NoCardsProps } from './NoCards';
import { NothingYet } from './NothingYet';

type CardListProps<Item> = NoCardsProps & {
  load: { data: Item[] | undefined; outdated?: boolean };
  renderItem: (item: Item) => ReactElement;
  /** Scrolls with the list. */
  header?: ReactElement;
};

/** A list of posts or forums, or what stands in its place. */
export function CardList<Item extends { id: string }>({ renderItem, header, ...place }: CardListProps<Item>) {
  const { data, outdated = false } = place.load;
  if (!data)
    return (
      <View style={styles.page}>
        {header && <View style={styles.header}>{header}</View>}
        <NoCards {...place} />
      </View>
    );

  return (
    <LongList
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => renderItem(item)}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={header && styles.header}
      ListEmptyComponent={outdated ? null : NothingYet}
      ListFooterComponent={outdated ? place.skeleton : null}
      ItemSeparatorComponent={Gap}
      style={outdated ? styles.outdated : undefined}
      contentContainerStyle={styles.content}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', padding: moderateScale(12) },
  header: { paddingBottom: moderateScale(12) },
  gap: { height: moderateScale(12) },
  content: { padding: moderateScale(12) },
  outdated: { opacity: 0.5 },
});

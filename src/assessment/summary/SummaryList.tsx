import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { Waiting } from '@/ui/Waiting';

type SummaryListProps<Item> = {
  list: { data: Item[] | undefined; failed: boolean; reload: () => unknown };
  /** Stands above the cards, and scrolls with them. */
  filter: ReactNode;
  /** As in "The results could not be loaded." */
  what: string;
  keyOf: (item: Item) => string;
  renderCard: (item: Item) => ReactElement;
};

export const SummaryList = <Item,>({ list, filter, what, keyOf, renderCard }: SummaryListProps<Item>) => (
  <LongList
    data={list.data}
    keyExtractor={keyOf}
    renderItem={({ item }) => renderCard(item)}
    ListHeaderComponent={
      <>
        {filter}
        {list.failed && <Notice text={`The ${what} could not be loaded.`} onRetry={() => void list.reload()} />}
      </>
    }
    ListEmptyComponent={list.data ? <Notice text="There are no records to display" /> : list.failed ? null : Waiting}
    ItemSeparatorComponent={Gap}
    contentContainerStyle={styles.content}
  />
);

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  gap: { height: moderateScale(12) },
  // The last card can be scrolled out from under the button that creates one.
  content: { padding: moderateScale(12), paddingBottom: moderateScale(86) },
});

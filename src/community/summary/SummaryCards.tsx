import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { usePagedLoad } from '@/core/api/usePagedLoad';
import { moderateScale } from '@/core/theme';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { SkeletonList } from '@/ui/SkeletonList';
import { SkeletonShape } from '@/ui/SkeletonShape';
import { Waiting } from '@/ui/Waiting';

type SummaryCardsProps<Item> = {
  list: ReturnType<typeof usePagedLoad<Item>>;
  /** What it holds, as "forums". */
  what: string;
  cardOf: (item: Item) => ReactElement;
  /** What the cards show beside their records. */
  extraData: unknown;
  /** No further page is asked for now. */
  paused?: boolean;
};

/** The records of a summary one by one. */
export const SummaryCards = <Item extends { id: string }>({
  list,
  what,
  cardOf,
  extraData,
  paused = false,
}: SummaryCardsProps<Item>) => (
  <LongList
    data={list.items}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => cardOf(item)}
    extraData={extraData}
    onEndReached={paused ? undefined : list.loadMore}
    onEndReachedThreshold={0.5}
    ItemSeparatorComponent={Gap}
    ListFooterComponent={
      <ListEnd
        list={list}
        what={what}
        waiting={
          list.items ? <Waiting /> : <SkeletonList card={<SkeletonShape width="100%" height={moderateScale(160)} />} />
        }
        empty={<Notice text="There are no records to display" />}
      />
    }
    contentContainerStyle={styles.content}
  />
);

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  gap: { height: moderateScale(12) },
  content: { padding: moderateScale(12) },
});

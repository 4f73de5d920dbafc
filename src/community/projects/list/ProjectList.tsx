import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { Waiting } from '@/ui/Waiting';
import { NothingYet } from '../../cards/NothingYet';
import { BandroListItem } from '../BandroListItem';
import type { useProjectList } from './useProjectList';

type ProjectListProps = {
  list: ReturnType<typeof useProjectList>;
  /** Scrolls with the list. */
  header?: ReactElement;
};

export function ProjectList({ list, header }: ProjectListProps) {
  const { items, requestingUserId, loadMore } = list;

  return (
    <LongList
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <BandroListItem item={item} requestingUserId={requestingUserId} />}
      onEndReached={loadMore}
      onEndReachedThreshold={0.1}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={header}
      ListFooterComponent={<ListEnd list={list} what="projects" waiting={<Waiting />} empty={<NothingYet />} />}
      contentContainerStyle={styles.content}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { padding: moderateScale(12) },
  gap: { height: moderateScale(12) },
});

import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { usePagedLoad } from '@/core/api/usePagedLoad';
import { colors, moderateScale } from '@/core/theme';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { Waiting } from '@/ui/Waiting';
import { QuestionCard } from './QuestionCard';
import type { QuestionSummaryRow } from './records';

type QuestionListProps = { list: ReturnType<typeof usePagedLoad<QuestionSummaryRow>>; empty: ReactElement };

/** Questions, of which one at a time is open. */
export function QuestionList({ list, empty }: QuestionListProps) {
  const [open, setOpen] = useState<string>();

  return (
    <LongList
      data={list.items}
      extraData={open}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => (
        <QuestionCard
          key={item.key}
          question={item}
          open={item.key === open}
          onToggle={() => setOpen(item.key === open ? undefined : item.key)}
        />
      )}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.5}
      ItemSeparatorComponent={Gap}
      ListFooterComponent={
        <ListEnd list={list} what="questions" waiting={<Waiting color={colors.Highlight} />} empty={empty} />
      }
      contentContainerStyle={styles.content}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  gap: { height: moderateScale(12) },
  content: { padding: moderateScale(12), paddingTop: 2 },
});

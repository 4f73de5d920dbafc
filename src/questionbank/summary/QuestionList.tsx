import { type FlashListRef, useFlashListContext } from '@shopify/flash-list';
import { type ComponentProps, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { usePagedLoad } from '@/core/api/usePagedLoad';
import { colors, moderateScale } from '@/core/theme';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { Waiting } from '@/ui/Waiting';
import { QuestionCard } from './QuestionCard';
import type { QuestionSummaryRow } from './records';
import { useStillCard } from './useStillCard';

type QuestionListProps = { list: ReturnType<typeof usePagedLoad<QuestionSummaryRow>>; empty: ReactElement };

/** Questions, of which one at a time is open. */
export function QuestionList({ list, empty }: QuestionListProps) {
  const [open, setOpen] = useState<string>();
  const { hold, onCommitLayoutEffect } = useStillCard();
  const openIndex = list.items?.findIndex(({ key }) => key === open) ?? -1;

  return (
    <LongList
      data={list.items}
      extraData={open}
      keyExtractor={({ key }) => key}
      renderItem={({ item, index }) => (
        <ListedQuestion
          key={item.key}
          question={item}
          open={item.key === open}
          onToggle={(shownIn) => {
            if (shownIn && openIndex >= 0 && openIndex < index) hold(shownIn, index);
            setOpen(item.key === open ? undefined : item.key);
          }}
        />
      )}
      // The list would hold the card that closes.
      maintainVisibleContentPosition={{ disabled: true }}
      onCommitLayoutEffect={onCommitLayoutEffect}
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

type ListedQuestionProps = Omit<ComponentProps<typeof QuestionCard>, 'onToggle'> & {
  onToggle: (list: FlashListRef<unknown> | null | undefined) => void;
};

function ListedQuestion({ onToggle, ...card }: ListedQuestionProps) {
  const list = useFlashListContext();
  return <QuestionCard {...card} onToggle={() => onToggle(list?.getRef())} />;
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  gap: { height: moderateScale(12) },
  content: { padding: moderateScale(12), paddingTop: 2 },
});

import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Forum } from '@/core/store/forums';
import { moderateScale } from '@/core/theme';
import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { LongList } from '@/ui/LongList';
import { useOpenForum } from '../useOpenForum';
import { SummaryCard } from './SummaryCard';
import { SummaryEnd } from './SummaryEnd';
import type { useForumSummary } from './useForumSummary';

/** The forums one by one, each with what the user may do with it. */
export function SummaryList({ list, mayManage, removing, loadMore, remove }: ReturnType<typeof useForumSummary>) {
  const navigation = useNavigation();
  const openForum = useOpenForum({ murmo: true });
  const [asked, setAsked] = useState<Forum>();

  const actionsFor = (forum: Forum) => ({
    edit: () => navigation.navigate('OpenFromWeb'),
    remove: () => setAsked(forum),
    removing: removing === forum.id,
    // One is deleted at a time.
    waiting: removing !== undefined && removing !== forum.id,
  });

  return (
    <>
      <LongList
        data={list.items}
        keyExtractor={({ id }) => id}
        renderItem={({ item: forum }) => (
          <SummaryCard
            forum={forum}
            onOpen={() => openForum(forum)}
            actions={mayManage ? actionsFor(forum) : undefined}
          />
        )}
        extraData={[mayManage, removing]}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={<SummaryEnd {...list} />}
        contentContainerStyle={styles.content}
      />
      <ConfirmationModal
        visible={asked !== undefined}
        message="Are you sure you want to delete?"
        noText="No"
        onCancel={() => setAsked(undefined)}
        yesText="Yes"
        onConfirm={() => {
          setAsked(undefined);
          if (asked) remove(asked);
        }}
      />
    </>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  gap: { height: moderateScale(12) },
  content: { padding: moderateScale(12) },
});

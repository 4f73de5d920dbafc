/*
 * Lays out the loaded posts as rows, with a notice, a spinner or an empty message depending on how
 * the load stands. A row's menu puts its question through the shared question state, and the
 * dialogs beside the list show it.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { useQuestion } from '@/ui/question/useQuestion';
import { Waiting } from '@/ui/Waiting';
import { NothingYet } from '../../cards/NothingYet';
import { PendingRow } from './PendingRow';
import type { usePendingPosts } from './usePendingPosts';

/**
 * Taken from what the hook returns, so a field added there reaches this list without a second
 * declaration.
 */
type PendingListProps = Omit<ReturnType<typeof usePendingPosts>, 'count'>;

/** The posts one by one, each to be looked at, accepted or declined. */
export function PendingList({ posts, loading, incomplete, reload }: PendingListProps) {
  // One state serves all rows and sits outside them, so a dialog does not depend on its row
  // staying mounted.
  const question = useQuestion();

  return (
    <View style={styles.body}>
      <LongList
        data={posts}
        keyExtractor={({ id }) => id}
        renderItem={({ item: post }) => <PendingRow post={post} ask={question.ask} onDecided={reload} />}
        ListHeaderComponent={
          incomplete && !loading ? <Notice text="The posts could not be loaded." onRetry={reload} /> : null
        }
        ListFooterComponent={loading && posts.length === 0 ? Waiting : null}
        ListEmptyComponent={loading || incomplete ? null : NothingYet}
        contentContainerStyle={styles.list}
      />
      <QuestionDialogs question={question} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite, flex: 1 },
  list: { paddingHorizontal: 16, paddingVertical: 8 },
});

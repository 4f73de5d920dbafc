/*
 * Draws one post for the approval list and offers what may be done with it. Accept and Decline
 * lead to a question first; a confirmed answer sends the decision, and the list is then asked to
 * load again. Whether the post is still pending picks the menu's entries and is passed on to the
 * details page when the row is pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { Post } from '@/core/records/posts';
import { readerId } from '@/core/session';
import { readStoredSession } from '@/core/session/storedSession';
import { truncateHtml } from '@/core/text/wording';
import { colors, fonts, size } from '@/core/theme';
import { UserHtml } from '@/ui/html/UserHtml';
import { RowMenu } from '@/ui/popover/RowMenu';
import type { QuestionState } from '@/ui/question/useQuestion';
import { decideOnPost } from '../../posts/actions/decideOnPost';
import { questions } from '../../posts/actions/questions';
import { PostRow } from '../../posts/lists/PostRow';

type PendingRowProps = {
  post: Post;
  ask: QuestionState['ask'];
  /** Accepted or declined, by the user or by somebody quicker. */
  onDecided: () => void;
};

/** A post that waits for approval. One that was decided on before has a menu; every other is decided on its own page. */
export function PendingRow({ post, ask, onDecided }: PendingRowProps) {
  const navigation = useNavigation();
  const { id, slug, username } = post;
  // A loaded list can hold a post that is no longer pending; its menu then offers the history
  // instead of a decision.
  const isPending = post.postVisibility === 'PENDING_APPROVAL';

  // Returns a press handler, so calling it while rendering asks nothing yet. The name picks the
  // wording and the visibility is what gets sent, so the two must agree: accept goes with ANYONE,
  // decline with BLOCKED.
  const decide = (name: 'accept' | 'decline', postVisibility: 'ANYONE' | 'BLOCKED') => () =>
    ask({
      message: questions[name].message,
      yesText: 'Confirm',
      noText: 'Cancel',
      // The session is read when the answer is sent, not when the row is drawn, so the approver is
      // whoever is signed in at that moment.
      send: async () =>
        decideOnPost({ postId: id, postVisibility, approverId: readerId((await readStoredSession()).user) }),
      onDone: onDecided,
      onRefused: onDecided,
    });

  const openHistory = () => navigation.navigate('ApprovalHistory', { postId: id, username });

  return (
    <PostRow
      post={post}
      text={
        post.postType === 'ARTICLE' ? <UserHtml html={truncateHtml(post.description)} style={styles.text} /> : undefined
      }
      onPress={() => slug && navigation.navigate('FeedDetails', { slug, fromPendingApproval: isPending })}
      menu={
        post.historyExists && (
          <RowMenu
            label="Post menu"
            actions={
              isPending
                ? [
                    { label: 'Accept', icon: 'Logo-Tick', ruled: true, onPress: decide('accept', 'ANYONE') },
                    { label: 'Decline', icon: 'Close_Bold', onPress: decide('decline', 'BLOCKED') },
                  ]
                : [{ label: 'History', icon: 'History', onPress: openHistory }]
            }
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
});

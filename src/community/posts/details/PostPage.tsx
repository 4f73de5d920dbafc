import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { colors } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { PostActionDialogs } from '../actions/PostActionDialogs';
import { usePostActions } from '../actions/usePostActions';
import { PostHeader } from '../card/PostHeader';
import { postMenu } from '../card/postMenu';
import { PostBody } from '../content/PostBody';
import { usePostEligibility } from '../usePostEligibility';
import { PostGone } from './PostGone';
import { PostTalk } from './PostTalk';
import { SharedIn } from './SharedIn';
import { usePostDetails } from './usePostDetails';

/** A post with its menu, its reactions and its comments. */
export function PostPage({ slug }: { slug: string }) {
  const { goBack } = useNavigation();
  const { murmo, projectTitle, fromPendingApproval } = useParams('FeedDetails');
  const { post, failed, reload, ...reader } = usePostDetails(slug, murmo);
  const { identities, identity, userId } = reader;
  const { mayPost } = usePostEligibility(identity?.userId ?? userId);
  const { actions, dialogs } = usePostActions({ identities, mayPost, place: 'details', onGone: goBack });

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.page} contentContainerStyle={styles.content}>
        {post && (
          <PostHeader
            post={post}
            murmo={murmo}
            menu={postMenu(post, actions, { murmo, forApproval: fromPendingApproval })}
          />
        )}
        {projectTitle && <SharedIn project={projectTitle} onPress={goBack} />}
        {post && <View style={styles.rule} />}
        {failed && <Notice text="The post could not be loaded." onRetry={reload} />}
        {post === null && <PostGone />}
        {post && <PostBody post={post} playable />}
        {post && <PostTalk {...reader} post={post} mayPost={mayPost} onReacted={reload} />}
      </ScrollView>
      <PostActionDialogs {...dialogs} />
    </>
  );
}

const SIDE = 14;

const styles = StyleSheet.create({
  page: { backgroundColor: colors.primaryWhite },
  content: { gap: 10, padding: SIDE },
  // From edge to edge.
  rule: { backgroundColor: colors.lavenderGray, height: 1, marginHorizontal: -SIDE },
});

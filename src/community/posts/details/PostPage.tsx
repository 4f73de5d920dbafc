import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { PostActionDialogs } from '../actions/PostActionDialogs';
import { usePostActions } from '../actions/usePostActions';
import { postMenu } from '../card/postMenu';
import { sharePost } from '../card/sharePost';
import { isPublished } from '../isPublished';
import { usePostEligibility } from '../usePostEligibility';
import { PostGone } from './PostGone';
import { PostLayout } from './PostLayout';
import { PostTalk } from './PostTalk';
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
      <PostLayout
        post={post}
        failed={failed}
        onRetry={reload}
        gone={<PostGone />}
        projectTitle={projectTitle}
        murmo={murmo}
        menu={post ? postMenu(post, actions, { murmo, forApproval: fromPendingApproval }) : undefined}
      >
        {post && (
          <PostTalk
            {...reader}
            entity={post}
            closed={!isPublished(post)}
            mayPost={mayPost}
            onShare={() => sharePost(post)}
            onReacted={reload}
          />
        )}
      </PostLayout>
      <PostActionDialogs {...dialogs} />
    </>
  );
}

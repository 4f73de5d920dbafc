import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { Post, PostAsIdentity } from '@/core/records/posts';
import { moderateScale } from '@/core/theme';
import { appWindow } from '@/device/window';
import { BottomSheet } from '@/ui/BottomSheet';
import { holdsWork, leaveScreen } from '@/ui/leaving/unsavedWork';
import { CommentSection } from '../comments/CommentSection';
import { useActingIdentity } from '../identities/useActingIdentity';
import { PostingRestrictedModal } from '../notices/PostingRestrictedModal';
import { useReaction } from '../reactions/useReaction';
import { useRecordFor } from '../reactions/useRecordFor';
import { PostCounts } from './PostCounts';
import { PostFooter } from './PostFooter';
import { sharePost } from './sharePost';

export type PostActivityProps = {
  post: Post;
  /** The account that the post was read for. */
  readerId: string | undefined;
  /** The accounts that the user can act as; nothing while they are not known. */
  identities: PostAsIdentity[] | undefined;
  mayPost: () => Promise<boolean>;
};

/** What people did with a post, and what the user can do. Each dialog is there only while it is open. */
export function PostActivity({ post, readerId, identities, mayPost }: PostActivityProps) {
  const { actingIdentity, chooseIdentity } = useActingIdentity(identities);
  const userId = actingIdentity?.userId;
  const reaction = useReaction({ kind: 'post', record: useRecordFor(post, readerId, userId), userId });
  const [commenting, setCommenting] = useState(false);
  const [restricted, setRestricted] = useState(false);
  const { key } = useRoute();
  const showComments = () => setCommenting(true);
  const hideComments = () => setCommenting(false);
  /** A comment's edit may have been put aside. */
  const leaveComments = () => leaveScreen(key, hideComments);

  return (
    <>
      <PostCounts entity={post} reaction={reaction} userId={userId} onShowComments={showComments} />
      <PostFooter
        identities={identities}
        identity={actingIdentity}
        onChooseIdentity={chooseIdentity}
        reaction={reaction}
        onComment={showComments}
        onShare={() => sharePost(post)}
      />
      {commenting && (
        <BottomSheet
          visible
          title="Comments"
          height={Math.min(moderateScale(500), appWindow.height * 0.9)}
          onClose={leaveComments}
        >
          <CommentSection
            entity={post}
            identities={identities}
            identity={actingIdentity}
            canReact
            inSheet
            onLeave={leaveComments}
            onClose={() => !holdsWork(key) && hideComments()}
            mayPost={mayPost}
            onRestricted={() => setRestricted(true)}
          />
        </BottomSheet>
      )}
      {restricted && <PostingRestrictedModal isVisible onClose={() => setRestricted(false)} />}
    </>
  );
}

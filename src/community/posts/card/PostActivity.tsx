import { useState } from 'react';
import type { Post, PostAsIdentity } from '@/core/records/posts';
import { moderateScale } from '@/core/theme';
import { appWindow } from '@/device/window';
import { BottomSheet } from '@/ui/BottomSheet';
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
  const [open, setOpen] = useState<'comments' | 'restriction'>();
  const close = () => setOpen(undefined);
  const showComments = () => setOpen('comments');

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
      {open === 'comments' && (
        <BottomSheet
          visible
          title="Comments"
          height={Math.min(moderateScale(500), appWindow.height * 0.9)}
          onClose={close}
        >
          <CommentSection
            entity={post}
            identities={identities}
            identity={actingIdentity}
            canReact
            inSheet
            onClose={close}
            mayPost={mayPost}
            onRestricted={() => setOpen('restriction')}
          />
        </BottomSheet>
      )}
      {open === 'restriction' && <PostingRestrictedModal isVisible onClose={close} />}
    </>
  );
}

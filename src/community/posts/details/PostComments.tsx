import { useState } from 'react';
import type { Post, PostAsIdentity } from '@/core/store/posts';
import { CommentSection } from '../comments/CommentSection';
import { PostingRestrictedModal } from '../notices/PostingRestrictedModal';

type PostCommentsProps = {
  post: Post;
  identity: PostAsIdentity | undefined;
  mayPost: () => Promise<boolean>;
};

/** The comments of a post on its own page. */
export function PostComments({ post, identity, mayPost }: PostCommentsProps) {
  const [restricted, setRestricted] = useState(false);

  return (
    <>
      <CommentSection entity={post} identity={identity} mayPost={mayPost} onRestricted={() => setRestricted(true)} />
      <PostingRestrictedModal isVisible={restricted} onClose={() => setRestricted(false)} />
    </>
  );
}

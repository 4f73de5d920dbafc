import { useState } from 'react';
import type { Post, PostAsIdentity } from '@/core/store/posts';
import { CommentSection } from '../comments/CommentSection';
import { PostingRestrictedModal } from '../notices/PostingRestrictedModal';

type PostCommentsProps = {
  post: Post;
  identities: PostAsIdentity[] | undefined;
  identity: PostAsIdentity | undefined;
  mayPost: () => Promise<boolean>;
};

/** The comments of a post on its own page. */
export function PostComments({ post, mayPost, ...actor }: PostCommentsProps) {
  const [restricted, setRestricted] = useState(false);

  return (
    <>
      <CommentSection entity={post} {...actor} mayPost={mayPost} onRestricted={() => setRestricted(true)} />
      <PostingRestrictedModal isVisible={restricted} onClose={() => setRestricted(false)} />
    </>
  );
}

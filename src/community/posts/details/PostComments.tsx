import { useState } from 'react';
import { CommentSection } from '../comments/CommentSection';
import type { DiscussionOptions } from '../comments/useDiscussion';
import { PostingRestrictedModal } from '../notices/PostingRestrictedModal';

/** The comments of a post or forum on its own page. */
export function PostComments(discussion: Omit<DiscussionOptions, 'onRestricted'>) {
  const [restricted, setRestricted] = useState(false);

  return (
    <>
      <CommentSection {...discussion} onRestricted={() => setRestricted(true)} />
      <PostingRestrictedModal isVisible={restricted} onClose={() => setRestricted(false)} />
    </>
  );
}

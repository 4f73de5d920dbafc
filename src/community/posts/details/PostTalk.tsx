import type { Post, PostAsIdentity, ReactionKind } from '@/core/store/posts';
import { PostBar } from '../card/PostBar';
import { PostCounts } from '../card/PostCounts';
import { useReaction } from '../reactions/useReaction';
import { PostComments } from './PostComments';

type PostTalkProps = {
  post: Post;
  /** The account that signed in, or acts now. */
  userId: string | undefined;
  identities: PostAsIdentity[] | undefined;
  identity: PostAsIdentity | undefined;
  onChooseIdentity: (userId: string) => void;
  mayPost: () => Promise<boolean>;
  /** Reads the post again. */
  onReacted: () => void;
};

/** The reactions and comments under a post; only a published one takes new ones. */
export function PostTalk({ post, userId, mayPost, onReacted, ...actor }: PostTalkProps) {
  const reaction = useReaction({ kind: 'post', record: post, userId: actor.identity?.userId });
  const react = async (kind: ReactionKind) => {
    const taken = await reaction.react(kind);
    if (taken) onReacted();
    return taken;
  };
  const isPublished = post.postVisibility !== 'BLOCKED' && post.postVisibility !== 'PENDING_APPROVAL';

  return (
    <>
      <PostCounts post={post} reaction={reaction} userId={userId} />
      {isPublished && (
        <>
          <PostBar slug={post.slug ?? ''} reaction={{ ...reaction, react }} {...actor} />
          <PostComments post={post} identities={actor.identities} identity={actor.identity} mayPost={mayPost} />
        </>
      )}
    </>
  );
}

import type { Post, PostAsIdentity, ReactionKind } from '@/core/store/posts';
import { PostCounts } from '../card/PostCounts';
import { PostFooter } from '../card/PostFooter';
import { sharePost } from '../card/sharePost';
import { isPublished } from '../isPublished';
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

  return (
    <>
      <PostCounts entity={post} reaction={reaction} userId={userId} />
      {isPublished(post) && (
        <>
          <PostFooter reaction={{ ...reaction, react }} onShare={() => sharePost(post)} {...actor} />
          <PostComments post={post} identities={actor.identities} identity={actor.identity} mayPost={mayPost} />
        </>
      )}
    </>
  );
}

import type { PostAsIdentity, Reactable, ReactionKind } from '@/core/records/posts';
import { PostCounts } from '../card/PostCounts';
import { PostFooter } from '../card/PostFooter';
import type { DiscussionOptions } from '../comments/useDiscussion';
import { useReaction } from '../reactions/useReaction';
import { PostComments } from './PostComments';

type PostTalkProps = {
  /** The post or forum. */
  entity: Reactable & DiscussionOptions['entity'];
  /** It takes no reactions and comments. */
  closed?: boolean;
  /** False where only an institute's own people may take part. */
  canReact?: boolean;
  /** The account that signed in, or acts now. */
  userId: string | undefined;
  identities: PostAsIdentity[] | undefined;
  identity: PostAsIdentity | undefined;
  onChooseIdentity: (userId: string) => void;
  mayPost: () => Promise<boolean>;
  onShare: () => void;
  /** Reads the post or forum again. */
  onReacted: () => void;
};

/** The reactions and comments under a post or forum, on its own page. */
export function PostTalk({
  entity,
  closed = false,
  canReact,
  userId,
  identities,
  identity,
  onChooseIdentity,
  mayPost,
  onShare,
  onReacted,
}: PostTalkProps) {
  const reaction = useReaction({
    kind: entity.entityType === 'FORUM' ? 'forum' : 'post',
    record: entity,
    userId: identity?.userId,
  });
  const react = async (kind: ReactionKind) => {
    const taken = await reaction.react(kind);
    if (taken) onReacted();
    return taken;
  };
  const actor = { identities, identity, canReact };

  return (
    <>
      <PostCounts entity={entity} reaction={reaction} userId={userId} />
      {!closed && (
        <>
          <PostFooter
            {...actor}
            onChooseIdentity={onChooseIdentity}
            reaction={{ ...reaction, react }}
            onShare={onShare}
          />
          <PostComments {...actor} entity={entity} mayPost={mayPost} />
        </>
      )}
    </>
  );
}

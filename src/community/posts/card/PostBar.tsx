import { useState } from 'react';
import type { PostAsIdentity } from '@/core/store/posts';
import { IdentitySheet } from '../identities/IdentitySheet';
import type { ReactionControl } from '../reactions/useReaction';
import { PostFooter } from './PostFooter';
import { sharePost } from './sharePost';

type PostBarProps = {
  slug: string;
  /** The accounts that the user can act as; nothing while they are not known. */
  identities: PostAsIdentity[] | undefined;
  identity: PostAsIdentity | undefined;
  onChooseIdentity: (userId: string) => void;
  reaction: ReactionControl;
  /** Left out where the comments stand on the page already. */
  onComment?: () => void;
};

/** The reaction bar of a post, with the choice of the account to act as. */
export function PostBar({ slug, identities, identity, onChooseIdentity, ...bar }: PostBarProps) {
  const [choosing, setChoosing] = useState(false);

  return (
    <>
      <PostFooter
        identities={identities}
        identity={identity}
        onSwitchIdentity={() => setChoosing(true)}
        onShare={() => sharePost(slug)}
        {...bar}
      />
      {choosing && identities && (
        <IdentitySheet
          visible
          identities={identities}
          selectedId={identity?.userId}
          onSelect={onChooseIdentity}
          onClose={() => setChoosing(false)}
        />
      )}
    </>
  );
}

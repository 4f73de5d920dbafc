import type { Forum } from '@/core/records/forums';
import { CountRow } from '../../posts/card/CountRow';
import { GuestBar } from '../../posts/card/GuestBar';
import { useSignIn } from '../../useSignIn';
import { shareForum } from './shareForum';

/** How many have taken part, and the way to do so too. */
export function GuestTalk({ forum }: { forum: Forum }) {
  const goSignIn = useSignIn();
  return (
    <>
      <CountRow {...forum} onShowReactions={goSignIn} />
      <GuestBar liked={forum.liked} onAccountNeeded={goSignIn} onShare={() => shareForum(forum)} />
    </>
  );
}

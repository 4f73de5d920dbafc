import { nullIfGone } from '@/core/api/refusal';
import { useLoad } from '@/core/api/useLoad';
import { useParams } from '@/core/navigation/useParams';
import { useSession } from '@/core/session/useSession';
import { useSignIn } from '../../useSignIn';
import { getFeedsDetails } from '../api';
import { CountRow } from '../card/CountRow';
import { GuestBar } from '../card/GuestBar';
import { sharePost } from '../card/sharePost';
import { isPublished } from '../isPublished';
import { PostGone } from './PostGone';
import { PostLayout } from './PostLayout';

/** A post for somebody who has not signed in: what needs an account leads to the sign-in. */
export function GuestPostPage({ slug }: { slug: string }) {
  const { projectTitle } = useParams('FeedDetailsUnauth');
  const goSignIn = useSignIn();
  const session = useSession();
  const { data, failed, reload } = useLoad(
    ['post for visitors', slug],
    () => getFeedsDetails({ postRequestingUserId: undefined, slug, instituteId: undefined }).catch(nullIfGone),
    { enabled: slug !== '' && session !== undefined },
  );
  const post = slug ? data : null;

  return (
    <PostLayout
      post={post}
      failed={failed}
      onRetry={reload}
      gone={<PostGone forVisitors />}
      projectTitle={projectTitle}
    >
      {post && <CountRow {...post} onShowReactions={goSignIn} />}
      {/* The link of a post that has not come can be shared all the same. */}
      {(post ? isPublished(post) : post === undefined) && (
        <GuestBar liked={post?.liked} picksReactions onAccountNeeded={goSignIn} onShare={() => sharePost({ slug })} />
      )}
    </PostLayout>
  );
}

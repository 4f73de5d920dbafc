import { useLoad } from '@/core/api/useLoad';
import type { PostListTitle } from '@/core/navigation/routes';
import type { Post } from '@/core/records/posts';
import type { Session } from '@/core/session';
import { postListInstituteId, viewerId } from '@/core/session/communityIds';
import { getFeaturedPost, getMyActivity, getMyContributions, getPendingPosts, getTopRatedPost } from '../api';

type Whose = { userId: string | undefined; instituteId: string | null | undefined };

const all = { newsFeedType: 'LATEST', page: 0, size: 100 } as const;

/** Each list comes whole, in the order of their titles. */
const postLists: Record<PostListTitle, (whose: Whose) => Promise<Post[]>> = {
  'My Contributions': (whose) => getMyContributions({ ...whose, ...all }),
  'My Activities': (whose) => getMyActivity({ ...whose, ...all }),
  'Top Rated Posts': ({ userId }) => getTopRatedPost({ userId, page: 0, size: 200 }),
  'Saved Posts': getFeaturedPost,
  'My Pending Posts': async (whose) => (await getPendingPosts({ ...whose, ...all })).posts,
};

const titles = Object.keys(postLists) as PostListTitle[];

/** An institute's posts wait for nobody. */
export const titlesFor = (session: Session | undefined) =>
  session?.user?.type === 'INSTITUTE' ? titles.filter((title) => title !== 'My Pending Posts') : titles;

export function usePostList(title: PostListTitle, session: Session | undefined, murmo: boolean) {
  const whose = session && { userId: viewerId(session), instituteId: postListInstituteId(session, murmo) };
  return useLoad(['post list', title, whose], async () => (whose ? postLists[title](whose) : []), {
    enabled: session?.signedIn === true,
  });
}

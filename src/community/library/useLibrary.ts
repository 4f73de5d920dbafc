import { useLoad } from '@/core/api/useLoad';
import { libraryReaderId } from '@/core/session/communityIds';
import { useSession } from '@/core/session/useSession';
import { getAllUnauthForum } from '../forums/api';
import { getCommunityCategoryCount, getCommunityLibraryData, type Shelf } from './api';
import { type LibraryTab, libraryTabs } from './libraryTabs';

/** What the library has on a shelf, of the kind that a tab shows. */
export function useLibrary(shelf: Shelf, tab: LibraryTab) {
  const session = useSession();
  // Finding nobody signed in drops what was loaded before.
  const options = { enabled: session !== undefined };
  const request = {
    postRequestingUserId: session && libraryReaderId(session),
    newsFeedType: libraryTabs[tab].newsFeedType,
    ...shelf,
  };

  const counts = useLoad(['library counts', shelf], () => getCommunityCategoryCount(shelf), options);
  const posts = useLoad(['library posts', request], () => getCommunityLibraryData(request), options);
  const forums = useLoad(['library forums', shelf], () => getAllUnauthForum(shelf), options);

  /** The tabs have no "Try again" of their own for their counts. */
  const withCounts = (reload: () => unknown) => () => {
    if (counts.failed) counts.reload();
    reload();
  };

  return {
    counts: counts.data ?? [],
    posts: { ...posts, reload: withCounts(posts.reload) },
    forums: { ...forums, reload: withCounts(forums.reload) },
  };
}

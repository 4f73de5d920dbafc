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

  return {
    counts: useLoad(['library counts', shelf], () => getCommunityCategoryCount(shelf), options),
    posts: useLoad(['library posts', request], () => getCommunityLibraryData(request), options),
    forums: useLoad(['library forums', shelf], () => getAllUnauthForum(shelf), options),
  };
}

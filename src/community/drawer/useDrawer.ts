/*
 * Gathers everything the drawer shows. It works out from the session under which user and
 * institute each list is asked for, starts the loads side by side, and returns plain values with
 * an empty default for what has not arrived. The loads are also handed together to `retryMissing`,
 * whose result the drawer offers as its retry.
 */
import { retryMissing } from '@/core/api/retryMissing';
import { useLoad } from '@/core/api/useLoad';
import { actingInstituteId, readerId } from '@/core/session';
import { contributionsInstituteId, ownPostsInstituteId, ownPostsUserId } from '@/core/session/communityIds';
import { useSession } from '@/core/session/useSession';
import { useTopRatedForums } from '../forums/useTopRatedForums';
import { useStatistics } from '../panel/useStatistics';
import { getFeaturedPost, getMyActivity, getMyContributions, getPendingPosts } from '../posts/api';
import { useTopRatedPosts } from '../posts/useTopRatedPosts';
import { getTopMembers, getTopSchools } from './api';

/**
 * Takes the place of a missing session, so that the ids below can be worked out without a check
 * each time. The loads are disabled in that case.
 */
const nobody = { user: null, previousUser: null };
const none = { posts: [], total: 0 };
/**
 * The first ten entries. The drawer does not page further; longer lists have a screen of their
 * own.
 */
const newest = { newsFeedType: 'LATEST', page: 0, size: 10 } as const;

/** What stands in the drawer; a list that fails keeps what it held. */
export function useDrawer(murmo: boolean) {
  const session = useSession();
  const stored = session ?? nobody;
  // `=== true` makes a missing session count as not signed in, so nothing is requested until the
  // session is there.
  const options = { enabled: session?.signedIn === true };

  const userId = readerId(stored.user);
  const community = { instituteId: actingInstituteId(stored, !murmo), communityLibrary: false };
  const forums = { instituteId: contributionsInstituteId(stored, murmo), category: '', requestingUserId: userId };
  // The contributions and the user's own posts take their ids from different helpers, so
  // `contributed` and `own` are not interchangeable. Both serve as request and as key, so a change
  // of user or institute makes a new load.
  const contributed = { userId, instituteId: contributionsInstituteId(stored, murmo), ...newest };
  const own = { userId: ownPostsUserId(stored), instituteId: ownPostsInstituteId(stored, murmo), ...newest };

  const statistics = useStatistics(community, options);
  const topRated = useTopRatedPosts(userId, options);
  const schools = useLoad(['top schools'], getTopSchools, options);
  const members = useLoad(['top members'], () => getTopMembers({ limit: 5 }), options);
  const saved = useLoad(['saved posts', own.userId], () => getFeaturedPost(own), options);
  const ratedForums = useTopRatedForums(forums, options);
  const contributions = useLoad(['contributions', contributed], () => getMyContributions(contributed), options);
  const activities = useLoad(['activities', own], () => getMyActivity(own), options);
  const pending = useLoad(['pending posts', own], () => getPendingPosts(own), options);

  // A load that is added above must be listed here as well, or its failure would not lead to a
  // retry.
  const loads = [statistics, topRated, schools, members, saved, ratedForums, contributions, activities, pending];

  // The defaults let the drawer read `length` and map over the lists while they load or after a
  // failure. For an institute the pending posts are replaced by `none`, whatever the load has
  // brought.
  return {
    retry: retryMissing(loads),
    statistics: statistics.data ?? {},
    topRated: topRated.data ?? [],
    schools: schools.data ?? [],
    members: members.data ?? [],
    saved: saved.data ?? [],
    forums: ratedForums.data ?? [],
    contributions: contributions.data ?? [],
    activities: activities.data ?? [],
    /** An institute is not shown any. */
    pending: (stored.user?.type !== 'INSTITUTE' && pending.data) || none,
  };
}

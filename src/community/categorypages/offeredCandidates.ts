import type { CommunityMember } from './api';

/** By what somebody is found; who has neither is not offered. */
const nameOf = ({ userName, email }: CommunityMember) => userName || email || undefined;

/** Who can still be chosen, and fits what is searched for. */
export function offeredCandidates(
  candidates: readonly CommunityMember[],
  taken: readonly CommunityMember[],
  search: string,
) {
  const ids = new Set(taken.map(({ userId }) => userId));
  const wanted = search.toLowerCase();
  return candidates.filter((each) => !ids.has(each.userId) && nameOf(each)?.toLowerCase().includes(wanted));
}

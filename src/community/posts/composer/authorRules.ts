import { communityMemberDefaultInstituteId, type UserKind } from '@/core/constants';
import { actingInstituteId, actingUserId, readerId, type StoredSession } from '@/core/session';
import type { PostPermission } from '@/core/session/posting';
import type { Choice } from '@/ui/form/ChoiceField';
import type { PostPlace, PostRole } from './api';

const roles: { value: PostRole; type: Uppercase<PostRole>; label: string }[] = [
  { value: 'candidate', type: 'CANDIDATE', label: 'Candidate' },
  { value: 'admin', type: 'ADMIN', label: 'Admin' },
  { value: 'faculty', type: 'FACULTY', label: 'Faculty' },
];

export const rolesOf = (permission: PostPermission = {}) => roles.filter(({ value }) => permission[value]);

/** Two of somebody's accounts may post in the same place. */
const keyOf = ({ instituteId = '', userId }: PostPlace) => `${instituteId} ${userId}`;

export const placeChoice = (place: PostPlace): Choice => ({
  value: keyOf(place),
  label: place.instituteId ? (place.name ?? '') : 'Community',
});

/** What the user has picked; the rest is preselected. */
export type Picked = { role?: PostRole; place?: string; community?: string; topic?: string };

/** Inside an institute's own community, its place comes first. */
function preselectedPlace(places: PostPlace[], session: StoredSession, murmo: boolean) {
  const own = murmo && places.find(({ instituteId }) => instituteId === actingInstituteId(session));
  return own || places.at(0);
}

const pickedOrFirst = (keys: string[] = [], picked = '') => (keys.includes(picked) ? picked : (keys[0] ?? ''));

/**
 * Where a post goes, and by which account. Everything belongs to the one place that is chosen.
 * Without any place the user's own id stands in, but not for a role that was picked: that one cannot post.
 */
export function postTarget(places: PostPlace[], picked: Picked, session: StoredSession, murmo: boolean) {
  const place = places.find((each) => keyOf(each) === picked.place) ?? preselectedPlace(places, session, murmo);
  const ownId = readerId(session.user);

  return {
    place,
    userId: place?.userId ?? ownId,
    instituteId: place ? (place.instituteId ?? communityMemberDefaultInstituteId) : ownId,
    communityCategory: pickedOrFirst(place?.categoryMap, picked.community),
    category: pickedOrFirst(place?.topicMap, picked.topic),
    /** Who may review the post first; in the open community that is the author's own institute. */
    reviewerId: place?.instituteId ?? actingInstituteId(session) ?? actingUserId(session),
    mayPost: place !== undefined || picked.role === undefined,
  };
}

export const mayStartForums = ({ admin, faculty }: PostPermission, kind?: UserKind) =>
  Boolean(admin || faculty || kind === 'INSTITUTE');

/** Whether the user can create more than posts, and chooses first. */
export const hasOptions = (permission: PostPermission, projects: PostPermission = {}, kind?: UserKind) =>
  mayStartForums(permission, kind) || Boolean(projects.admin || projects.candidate);

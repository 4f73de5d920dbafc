import type { PostAsIdentity } from '@/core/records/posts';
import { readerId } from './readers';
import { actingUserId, type StoredSession, signedInAccount } from './storedSession';

const actsForInstitute = ({ user }: StoredSession) => user?.type === 'INSTITUTE' && Boolean(user.adminId);

const contactOf = (account: StoredSession['user']) => ({ mobile: account?.mobile ?? 0, email: account?.email ?? '' });

/** By whose number and address it is found out in which roles somebody may post; for an institute, by its own. */
export const permissionContact = ({ user }: StoredSession) => contactOf(user);

/** By whose number and address the accounts are found that somebody may post, react and comment as. */
export function postingContact(session: StoredSession) {
  return contactOf(actsForInstitute(session) ? session.previousUser : session.user);
}

/** For whom a feed of posts tells what may be done with them. */
export const feedReaderId = (session: StoredSession) => session.user?.adminId || actingUserId(session);

/** For whom the communities of an institute are counted. */
export const communityReaderId = (session: StoredSession) => session.user?.userId || signedInAccount(session)?.id;

/** Whose activities, pending and saved posts stand beside the feed. */
export function ownPostsUserId(session: StoredSession) {
  const { user, previousUser } = session;
  return user?.userId || (actsForInstitute(session) ? previousUser?.userId : user?.id);
}

/** In which institute those are looked for; null is everywhere. */
export function ownPostsInstituteId({ user }: StoredSession, murmo: boolean) {
  if (!murmo) return null;
  return !user?.userId || user.type === 'INSTITUTE' ? user?.id : user.instituteId;
}

/** Whose best forums and own contributions stand beside the feed. */
export const contributionsInstituteId = ({ user }: StoredSession, murmo: boolean) => (murmo ? user?.instituteId : null);

/** The account behind whoever looks: whose posts the full lists show, and who reads a forum. */
export function viewerId(session: StoredSession) {
  return (actsForInstitute(session) && session.previousUser?.userId) || readerId(session.user);
}

export function postListInstituteId({ user }: StoredSession, murmo: boolean) {
  if (!murmo) return null;
  return !user?.adminId && user?.type !== 'CANDIDATE' ? user?.userId : user.instituteId;
}

/** Whose forums are asked for inside the institute's own community. */
export function forumInstituteId({ user }: StoredSession, murmo: boolean) {
  if (!murmo) return null;
  if (user?.type !== 'INSTITUTE') return user?.instituteId;
  return user.adminId ? user.id : user.userId;
}

/** For whom a list of forums is asked for. */
export const forumReaderId = ({ user }: StoredSession) => user?.adminId || readerId(user);

/** As whom, and of which institute, somebody may be allowed to look after forums. */
export const forumKeeper = ({ user }: StoredSession) => ({
  userId: readerId(user),
  instituteId: user?.instituteId || user?.userId,
});

/** For whom the community library is asked for. */
export function libraryReaderId(session: StoredSession) {
  const { user, previousUser } = session;
  if (actsForInstitute(session)) return previousUser?.userId;
  return user?.type === 'FACULTY' ? user.id : user?.userId;
}

/** For whom the posts of one community's page are asked for, and in which institute; `accounts` are those to post as. */
export function categoryReader({ user }: StoredSession, [first]: readonly PostAsIdentity[], murmo: boolean) {
  const ownInstitute = user?.adminId ? user.instituteId : null;
  return {
    postRequestingUserId: first?.userId ?? user?.userId,
    instituteId: murmo ? (first ? first.instituteId : ownInstitute) : null,
  };
}

/** Whose projects are listed; none is the open community. */
export function projectInstituteId({ user }: StoredSession, murmo: boolean) {
  if (!murmo) return undefined;
  return user?.type === 'CANDIDATE' || user?.type === 'FACULTY' ? user.instituteId : user?.id;
}

/** By which account somebody contributes to a project. */
export const contributorId = (session: StoredSession) =>
  session.user?.type === 'FACULTY' ? readerId(session.user) : actingUserId(session);

/** Whose projects the summary of an institute shows. */
export const summaryInstituteId = ({ user }: StoredSession) => user?.instituteId || readerId(user);

/** Who may be allowed to start projects, and in which institute. */
export function projectStarter(session: StoredSession) {
  const { user } = session;
  if (user?.type === 'INSTITUTE' && user.adminId) return { userId: user.adminId, instituteId: user.id };
  return forumKeeper(session);
}

/** In whose institute somebody looks after pending and reported posts. */
export const moderatedInstituteId = ({ user }: StoredSession) =>
  user?.type === 'INSTITUTE' ? readerId(user) : user?.instituteId;

/** In which institute a removed post is read; null is everywhere. */
export const removedPostInstituteId = (session: StoredSession, murmo: boolean) =>
  murmo ? summaryInstituteId(session) : null;

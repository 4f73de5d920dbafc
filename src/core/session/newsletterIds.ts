import { actingUserId, hasFields, type StoredSession } from './storedSession';

/** The school whose newsletters are set up. */
export const configuredInstituteId = ({ user }: StoredSession) => user?.userId || user?.id;

/** The school whose classes those newsletters can be for. */
export const configuredClassesOwnerId = ({ user }: StoredSession) => user?.instituteId || user?.userId;

/** The school whose issued newsletters somebody reads. */
export const issuesInstituteId = ({ user }: StoredSession) =>
  user?.type === 'INSTITUTE' ? user.userId || user.id : user?.instituteId;

/** That school's name in addresses; an issue's articles are found under it. */
export const issuesCustomUrl = ({ user }: StoredSession) =>
  (user?.type === 'INSTITUTE' ? user.customUrl : user?.instituteCustomUrl) ?? '';

/** Who opens and saves the articles of a newsletter. A student who signed in directly leaves no trace. */
export const issueArticleReader = ({ user, previousUser }: StoredSession) =>
  user?.type === 'INDIVIDUAL' || user?.type === 'INSTITUTE' ? user : previousUser;

/** For whom the posts for the next magazine are listed; nobody's for a student or teacher who signed in directly. */
export function savedPostsReaderId(session: StoredSession) {
  const reader = issueArticleReader(session);
  return reader && hasFields(reader) ? reader.adminId || actingUserId(session) : undefined;
}

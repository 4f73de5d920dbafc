import { actingUserId, hasFields, type Identity } from './identity';

/** The school whose newsletters are set up. */
export const configuredInstituteId = ({ user }: Identity) => user?.userId || user?.id;

/** The school whose classes those newsletters can be for. */
export const configuredClassesOwnerId = ({ user }: Identity) => user?.instituteId || user?.userId;

/** The school whose issued newsletters somebody reads. */
export const issuesInstituteId = ({ user }: Identity) =>
  user?.type === 'INSTITUTE' ? user.userId || user.id : user?.instituteId;

/** That school's name in addresses; an issue's articles are found under it. */
export const issuesCustomUrl = ({ user }: Identity) =>
  (user?.type === 'INSTITUTE' ? user.customUrl : user?.instituteCustomUrl) ?? '';

/** Who opens and saves the articles of a newsletter. A student who signed in directly leaves no trace. */
export const issueArticleReader = ({ user, previousUser }: Identity) =>
  user?.type === 'INDIVIDUAL' || user?.type === 'INSTITUTE' ? user : previousUser;

/** For whom the posts for the next magazine are listed; nobody's for a student or teacher who signed in directly. */
export function savedPostsReaderId(identity: Identity) {
  const reader = issueArticleReader(identity);
  return reader && hasFields(reader) ? reader.adminId || actingUserId(identity) : undefined;
}

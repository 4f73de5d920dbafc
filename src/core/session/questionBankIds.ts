import { readerId } from './readers';
import type { StoredSession } from './storedSession';

/** Who wrote questions, and who makes files of them; for a school, also the school itself. */
export const bankUserId = ({ user }: StoredSession) => readerId(user);

/** The school whose questions can be put into a file. */
export const downloadsInstituteId = ({ user }: StoredSession) => user?.instituteId || readerId(user);

/** The school for which a teacher writes questions. */
export const authorInstituteId = ({ user, previousUser }: StoredSession) =>
  user?.instituteId || previousUser?.instituteId;

/** Whose classes and subjects a file can be made for. */
export const bankClassesId = ({ user }: StoredSession) => user?.id || user?.userId;

/** Who practises, and whose answers are counted. */
export const practiceUserId = ({ user }: StoredSession) =>
  (user?.type !== 'INDIVIDUAL' && user?.candidateUserId) || user?.userId;

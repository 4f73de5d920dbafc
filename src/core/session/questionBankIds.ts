import type { Identity } from './identity';
import { readerId } from './readers';

/** Who wrote questions, and who makes files of them; for a school, also the school itself. */
export const bankUserId = ({ user }: Identity) => readerId(user);

/** The school whose questions can be put into a file. */
export const downloadsInstituteId = ({ user }: Identity) => user?.instituteId || readerId(user);

/** The school for which a teacher writes questions. */
export const authorInstituteId = ({ user, previousUser }: Identity) => user?.instituteId || previousUser?.instituteId;

/** Whose classes and subjects a file can be made for. */
export const bankClassesId = ({ user }: Identity) => user?.id || user?.userId;

/** Who practises, and whose answers are counted. */
export const practiceUserId = ({ user }: Identity) =>
  (user?.type !== 'INDIVIDUAL' && user?.candidateUserId) || user?.userId;

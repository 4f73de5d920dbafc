import { readerId } from './readers';
import type { StoredSession } from './storedSession';

/** The school whose faculty, administrators and committee are listed, invited and removed. */
export const staffInstituteId = ({ user }: StoredSession) => readerId(user);

/** The school whose people may join its committee. */
export const schoolUsersInstituteId = ({ user }: StoredSession) => user?.instituteId || user?.userId;

import type { Identity } from './identity';
import { readerId } from './readers';

/** The school whose faculty, administrators and committee are listed, invited and removed. */
export const staffInstituteId = ({ user }: Identity) => readerId(user);

/** The school whose people may join its committee. */
export const schoolUsersInstituteId = ({ user }: Identity) => user?.instituteId || user?.userId;

import type { Identity } from './identity';

/** The school whose faculty, administrators and committee are listed, invited and removed. */
export const staffInstituteId = ({ user }: Identity) => user?.userId || user?.id;

/** The school whose people may join its committee. */
export const schoolUsersInstituteId = ({ user }: Identity) => user?.instituteId || user?.userId;

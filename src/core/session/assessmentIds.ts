import type { StoredSession } from './storedSession';

// Each takes the faculty member whose assessment is open; a school, and whoever acts for it, edits those of others.

/** Whose classes an assessment can be for. */
export const teachingFacultyId = ({ user }: StoredSession, facultyId?: string) =>
  user?.type === 'INSTITUTE' ? facultyId : user?.id || user?.userId;

/** Whose assessment it is, as it is saved. */
export const assessmentFacultyId = ({ user }: StoredSession, facultyId?: string) =>
  user?.type === 'INSTITUTE' ? facultyId : user?.userId || user?.id;

/** The school that an assessment is saved for. */
export const assessmentInstituteId = ({ user, previousUser }: StoredSession) =>
  user?.type === 'INSTITUTE' ? user.userId : user?.instituteId || previousUser?.instituteId;

/** The school whose classes, topics and registration settings an assessment form offers. */
export const formInstituteId = ({ user }: StoredSession) => user?.instituteId || user?.userId;

/** Who asks for a stored assessment or draft. */
export const assessmentReaderId = ({ user }: StoredSession) => user?.id || user?.userId;

/** The school whose results are listed. */
export const resultsInstituteId = ({ user }: StoredSession) => user?.instituteId || user?.id || user?.userId;

/** The school whose assessments are listed. */
export const listedInstituteId = ({ user }: StoredSession) =>
  user?.type === 'INSTITUTE' ? user.userId || user.id : user?.instituteId;

/** The school whose curriculum gives the classes and subjects of that list. */
export const curriculumInstituteId = ({ user }: StoredSession) => user?.id || user?.userId;

/** Who looks at that list, for its promotion and the documents that are made from it. */
export const assessmentViewerId = ({ user }: StoredSession) => user?.userId || user?.id;

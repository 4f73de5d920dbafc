import { ask, askForAny } from '@/core/api/ask';
import { readPlainList, readRecord, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { Outcome } from '@/core/api/replies';
import { readTeaching } from '@/school/faculty/api';
import type { RegistrationConfig, StoredAssessment } from './records';
import type { Topic } from './values';

const write = (url: string, success: Outcome) =>
  ask((assessment: object) => ({ method: 'POST', url, success, body: assessment }));

export const createAssessmentApi = write(Apis.CreateAssessment, 201);
/** The assessment's `id` goes with it. */
export const updateAssessmentApi = write(Apis.UpdateAssessment, '202 ACCEPTED');
export const createAssessmentDraftApi = write(Apis.SaveToDraftAssessment, 201);
/** Also for a copy. */
export const createNewsletterAssessmentApi = write(Apis.CreateNewsletterAssignment, 201);
export const updateNewsletterAssessmentApi = write(Apis.UpdateNewsletterAssignment, '202 ACCEPTED');

const readStored = (contents: unknown) => readRecord<StoredAssessment>(contents);

export const getDraftDetails = ask(
  (draftId: string, userId: string | undefined) => ({ url: Apis.GetDraftData(draftId, userId), credentials: true }),
  readStored,
);

export const getCopyDetails = ask(
  (assessmentId: string, userId: string | undefined) => ({
    url: Apis.GetCopyData(assessmentId, userId),
    credentials: true,
  }),
  readStored,
);

/** How people register by themselves at a school. */
export const getAutoRegistrationApi = ask(
  (instituteId: string | undefined) => ({ url: Apis.GetAutoRegistration(instituteId), credentials: true }),
  (contents) => readRecord<RegistrationConfig>(contents),
);

/** The classes that a school has set up, as texts. */
export const getInsConfigClasses = askForAny(
  (instituteId: string) => ({ url: Apis.GetInsConfigClasses(instituteId) }),
  readTexts,
);

/** What a faculty member teaches. */
export const getTeaching = ask(
  (facultyId: string | undefined) => ({ url: Apis.GetFacultyDataByInstitudeId(facultyId), credentials: true }),
  (contents) => readTeaching(readRecord<{ classSectionSubjectList?: unknown }>(contents)?.classSectionSubjectList),
);

/** Whether a school has the question library. */
export const getQuestionAdoptionStatus = ask(
  (instituteId: string | undefined) => ({ url: Apis.GetQuestionAdoptionStatus(instituteId), credentials: true }),
  (contents) => contents === true,
);

/** Of one class. */
export const getCurriculumId = ask(
  (request: { instituteId: string | undefined; class: string }) => ({
    url: Apis.GetCurriculumId(request),
    credentials: true,
  }),
  String,
);

/** What a school teaches of a subject in one class. */
export const getChapterSubjectWise = askForAny(
  (request: { subjectId: string; curriculumId: string }) => ({
    url: Apis.GetChapterSubjectWise(request),
    credentials: true,
  }),
  (contents) => readPlainList<Topic>(contents, ({ id, name }) => id && name),
);

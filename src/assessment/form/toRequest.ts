import type { StoredSession } from '@/core/session';
import { assessmentFacultyId, assessmentInstituteId } from '@/core/session/assessmentIds';
import { momentOf } from '@/core/text/days';
import type { FormMode } from './records';
import type { ClassRow, CommonValues, EditorQuestion, Marks, Registration, Schedule, StoredFile } from './values';

/** What a form was opened for: an assessment, and its author where a school changes it. */
export type FormTarget = { mode: FormMode; assessmentId?: string; facultyId?: string };

/** What both forms send. A draft may lack any of it. */
export function toRequest(
  values: CommonValues & { questions: readonly EditorQuestion[] },
  author: StoredSession,
  { mode, assessmentId, facultyId }: FormTarget,
) {
  const isStored = mode === 'DRAFT' || mode === 'SCHEDULE';
  return {
    facultyId: assessmentFacultyId(author, facultyId),
    instituteId: assessmentInstituteId(author),
    assignedClassSections: classSections(values.classes),
    ...timing(values.schedule),
    sectionType: [],
    ...(isStored && assessmentId && { id: assessmentId }),
    marksConfiguration: marksConfiguration(values.marks),
    questionList: values.questions.map((question) => sentQuestion(question, mode)),
    candidateConfig: candidateConfig(values.registration, mode),
  };
}

const classSections = (rows: readonly ClassRow[]) =>
  rows
    .filter(({ studentClass }) => studentClass)
    .map(({ studentClass, sections }) => ({ studentClass, sectionType: sections }));

function timing({ startDay, endDay, startTime, duration }: Schedule) {
  const seconds = Number(duration);
  return {
    startDate: startDay ? momentOf(startDay) : null,
    endDate: endDay ? momentOf(endDay, '23:59:59') : null,
    startTime: startTime || null,
    assignmentTime: {
      hours: Math.floor(seconds / 3600),
      minutes: Math.floor(seconds / 60) % 60,
      seconds: seconds % 60,
    },
  };
}

const marksConfiguration = ({ correctAnswer, negative, wrongAnswer, skippedAnswer }: Marks) => ({
  correctAnswer,
  wrongAnswerConfiguration: negative,
  skippedAnswerConfiguration: negative,
  ...(wrongAnswer && { wrongAnswer }),
  ...(skippedAnswer && { skippedAnswer }),
});

const sentQuestion = ({ id, isNew, question, options, comment, attachment }: EditorQuestion, mode: FormMode) => ({
  id: isNew || mode === 'CREATE' ? '' : id,
  questionText: question,
  options: options.map(({ text }, index) => ({ id: index + 1, question: text })),
  ...attachmentOf(attachment),
  comment,
  correctOption: options.findIndex(({ selected }) => selected) + 1,
});

const attachmentOf = (file: StoredFile | null) => file?.id && { attachmentId: file.id };

const candidateConfig = (page: Registration, mode: FormMode) => ({
  autoRegistration: page.autoRegistration,
  email: page.email,
  studentClass: page.studentClass,
  viewResultTocandidate: page.viewResultTocandidate,
  candidateAutoRemoval: page.candidateAutoRemoval,
  promotionAllowed: page.promotionAllowed,
  title: page.title,
  description: page.description,
  bannerAttachmentId: page.banner?.id ?? null,
  candidatePrefix: page.candidatePrefix,
  ...(mode !== 'CREATE' && page.slug && { slug: page.slug }),
  ...(page.studentClass && {
    className: page.className ? { label: page.className, value: page.className } : null,
  }),
  ...(page.promotionAllowed && attachmentOf(page.promotion)),
});

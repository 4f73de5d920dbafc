import { listIn, readList, readPlainList, readText, readTexts } from '@/core/api/contents';
import type {
  ClassSection,
  FormMode,
  RegistrationConfig,
  StoredAssessment,
  StoredMarks,
  StoredQuestion,
  TimeParts,
} from './records';
import {
  type ClassRow,
  type CommonValues,
  type EditorQuestion,
  emptyRow,
  emptyValues,
  type Marks,
  type Registration,
  type Schedule,
  type StoredFile,
} from './values';

/**
 * What a form starts with: the stored assessment, where there is one, and the school's settings for registration.
 * A copy is scheduled afresh, and only an update keeps the registration of the assessment.
 */
export function fromRecord(
  record: StoredAssessment | null,
  mode: FormMode,
  settings: RegistrationConfig | null,
): CommonValues {
  const registration = registrationOf(settings);
  if (!record) return { ...emptyValues, registration };
  return {
    classes: rowsOf(record.assignedClassSections),
    schedule: scheduleOf(record, mode),
    marks: marksOf(record.marksConfiguration),
    registration:
      mode === 'SCHEDULE'
        ? registrationOf(record.candidateConfig ?? settings, record.candidateConfig)
        : { ...registration, autoRegistration: false },
  };
}

function rowsOf(contents: unknown): ClassRow[] {
  const rows = readList<ClassSection>(listIn(contents), ({ studentClass }) => studentClass, ['sectionType']).map(
    ({ studentClass, sectionType }) => ({ studentClass, sections: readTexts(listIn(sectionType)) }),
  );
  return rows.length > 0 ? rows : [emptyRow];
}

function scheduleOf({ startDate, endDate, startTime, ...record }: StoredAssessment, mode: FormMode): Schedule {
  const duration = secondsOf(record.durationHours ?? record.assignmentTime);
  if (mode === 'COPY') return { ...emptyValues.schedule, duration };
  return {
    startDay: startDate || startTime || '',
    endDay: endDate || '',
    startTime: startTime ?? 0,
    duration,
  };
}

function secondsOf({ hours = 0, minutes = 0, seconds = 0 }: TimeParts = {}) {
  const total = hours * 3600 + minutes * 60 + seconds;
  return total ? String(total) : '';
}

const textOf = (value: string | number | undefined) => (value === undefined || value === null ? '' : String(value));

function marksOf(marks: StoredMarks | undefined): Marks {
  if (!marks) return emptyValues.marks;
  const negative = marks.skippedAnswerConfiguration === true;
  return {
    correctAnswer: textOf(marks.correctAnswer),
    negative,
    wrongAnswer: negative ? textOf(marks.wrongAnswer) : '',
    skippedAnswer: negative ? textOf(marks.skippedAnswer) : '',
  };
}

const fileOf = (file: StoredFile | null | undefined) => (file?.id ? file : null);

function registrationOf(flags: RegistrationConfig | null, page: RegistrationConfig = {}): Registration {
  const usual = emptyValues.registration;
  return {
    autoRegistration: flags?.autoRegistration ?? usual.autoRegistration,
    email: flags?.email ?? usual.email,
    studentClass: flags?.studentClass ?? usual.studentClass,
    viewResultTocandidate: flags?.viewResultTocandidate ?? usual.viewResultTocandidate,
    candidateAutoRemoval: flags?.candidateAutoRemoval ?? usual.candidateAutoRemoval,
    promotionAllowed: flags?.promotionAllowed ?? usual.promotionAllowed,
    slug: flags?.slug ?? undefined,
    title: page.title ?? '',
    candidatePrefix: page.candidatePrefix ?? '',
    description: page.description ?? '',
    className: page.className?.value ?? '',
    banner: fileOf(page.bannerAttachment),
    promotion: fileOf(page.attachment),
  };
}

export const questionsOf = ({ questionList, questionResponseList }: StoredAssessment): EditorQuestion[] =>
  readList<StoredQuestion>(
    listIn(questionResponseList ?? questionList),
    ({ id, questionText, options }) => id || questionText || listIn(options).length > 0,
    ['options', 'attachment'],
  ).map(({ id, questionText = '', options, correctOption, comment = '', attachment = null }, place) => ({
    // Those of a draft may have none yet.
    id: id || `question ${place}`,
    isNew: !id,
    question: questionText,
    options: readPlainList<StoredQuestion['options'][number]>(listIn(options), ({ id }) => id !== undefined).map(
      (option) => ({
        id: option.id - 1,
        text: readText(option.question),
        selected: option.id === correctOption,
      }),
    ),
    comment,
    attachment,
    isSuggestion: false,
  }));

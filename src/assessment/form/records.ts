import type { StoredFile } from './values';

export type { AssessmentFormMode as FormMode } from '@/core/navigation/routes';

// Assessments as the backend stores them. Times are epoch milliseconds, 0 where there is none.

export type TimeParts = { hours?: number; minutes?: number; seconds?: number };

export type ClassSection = { studentClass: string; sectionType: string[] };

type Named = { id: string; name: string };

export type StoredQuestion = {
  id: string;
  questionText: string;
  /** Their ids count from 1. */
  options: { id: number; question: string }[];
  /** The id of the right option; 0 for none. */
  correctOption?: number;
  comment?: string;
  attachment?: StoredFile;
};

export type StoredMarks = {
  correctAnswer?: string | number;
  wrongAnswerConfiguration?: boolean;
  skippedAnswerConfiguration?: boolean;
  wrongAnswer?: string | number;
  skippedAnswer?: string | number;
};

/** How people register by themselves: a school's own settings, or those of one assessment. */
export type RegistrationConfig = {
  autoRegistration?: boolean;
  email?: boolean;
  studentClass?: boolean;
  viewResultTocandidate?: boolean;
  candidateAutoRemoval?: boolean;
  promotionAllowed?: boolean;
  slug?: string;
  title?: string;
  candidatePrefix?: string;
  description?: string;
  className?: { value?: string };
  bannerAttachment?: StoredFile;
  /** The promotion. */
  attachment?: StoredFile;
};

/** What the forms read of a draft, of a copy, and of an assessment that is updated. */
export type StoredAssessment = {
  assignedClassSections?: ClassSection[];
  startDate?: number;
  endDate?: number;
  startTime?: number;
  /** Of a draft; the others call it `durationHours`. */
  assignmentTime?: TimeParts;
  durationHours?: TimeParts;
  marksConfiguration?: StoredMarks;
  /** Of a draft; the others call them `questionResponseList`. */
  questionList?: StoredQuestion[];
  questionResponseList?: StoredQuestion[];
  candidateConfig?: RegistrationConfig;
  /** None where the questions are about the news. */
  subject?: Partial<Named>;
  /** The topics. An assessment calls them `chapter`, a draft `chapters`. */
  chapter?: Named[];
  chapters?: Named[];
};

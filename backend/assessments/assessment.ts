import type { Attachment } from '../files';
import type { Subject } from '../school/boards';

export type Option = { id: number; question: string };

export type Question = {
  id: string;
  questionText: string;
  options: Option[];
  /** The id of the right option, which is its place from 1 on. */
  correctOption: number;
  comment?: string;
  attachment?: Attachment;
};

export type ClassSection = { studentClass: string; sectionType: string[] };
export type Topic = { id: string; name: string };
export type TimeParts = { hours: number; minutes: number; seconds: number };

export type Marks = {
  correctAnswer: number;
  wrongAnswerConfiguration: boolean;
  wrongAnswer: number;
  skippedAnswerConfiguration: boolean;
  skippedAnswer: number;
};

/** The news that an assessment was made from. */
type NewsChoice = {
  articleIds: string[];
  recommendedArticleIds: string[];
  startDate?: number;
  endDate?: number;
};

export type Registration = {
  autoRegistration: boolean;
  email: boolean;
  studentClass: boolean;
  viewResultTocandidate: boolean;
  candidateAutoRemoval: boolean;
  promotionAllowed: boolean;
  title: string;
  description: string;
  candidatePrefix: string;
  slug?: string;
  className?: { label: string; value: string };
  bannerAttachment?: Attachment;
  attachment?: Attachment;
};

/** What its author decides. */
export type AssessmentContent = {
  assignedClassSections: ClassSection[];
  /** None of one made from the news. */
  subject?: Subject;
  topics: Topic[];
  categories: string[];
  /** 0 while a draft has no time yet. */
  startDate: number;
  endDate: number;
  startTime: number;
  duration: TimeParts;
  marks: Marks;
  questions: Question[];
  registration: Registration;
  news?: NewsChoice;
};

export type Assessment = AssessmentContent & {
  id: string;
  /** None of a draft. */
  code?: string;
  instituteId: string;
  /** The teacher's own id, not that of the account. */
  facultyId: string;
  createTime: number;
};

export const timePartsOf = (seconds: number): TimeParts => ({
  hours: Math.floor(seconds / 3600),
  minutes: Math.floor(seconds / 60) % 60,
  seconds: seconds % 60,
});

export const secondsOf = ({ hours, minutes, seconds }: TimeParts) => hours * 3600 + minutes * 60 + seconds;

export type Status = 'DRAFT' | 'SCHEDULE' | 'LIVE' | 'COMPLETED';

/** The clock alone decides when an assessment opens and closes. */
export function statusAt(now: number, { code, startTime, endDate }: Assessment): Status {
  if (!code) return 'DRAFT';
  if (now < startTime) return 'SCHEDULE';
  return now < endDate ? 'LIVE' : 'COMPLETED';
}

export const isFor = ({ assignedClassSections }: Assessment, { studentClass, section }: ClassPlace) =>
  assignedClassSections.some(
    (each) =>
      each.studentClass === studentClass &&
      (each.sectionType.includes('NA') || each.sectionType.includes(section ?? 'NA')),
  );

type ClassPlace = { studentClass?: string; section?: string };

import type { AppearedRow } from '../results/records';

/** An assessment as its author and the school see it in their list. Times are epoch milliseconds. */
export type ListedAssessment = {
  id: string;
  /** None before it is published. */
  code?: string;
  assignmentStatus: string;
  /** None where it is about the news. */
  subject?: { name?: string };
  categories: string[];
  chapterCount?: number;
  studentClass: string[];
  /** How many have taken it. */
  appeared?: number;
  createTime?: number;
  startDate?: number;
  endDate?: number;
  startTime?: number;
  facultyName?: string;
  /** Tells, of all things, whether the assessment was made from the news. */
  faculty?: { assessementCreateFromNewsletter?: boolean };
};

/** What one candidate made of one assessment. */
export type CandidateResultRow = Omit<AppearedRow, 'assignmentSubmitId'>;

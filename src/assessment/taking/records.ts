import type { AssessmentResult, AttemptStart } from '@/core/navigation/routes';

/** An assessment as its candidate sees it. Times are epoch milliseconds. */
export type Assessment = AssessmentResult & {
  assignmentStatus: string;
  /** None where it is about the news. */
  subject?: { id: string; name: string };
  chapterCount?: number;
  startDate?: number;
  startTime?: number;
  endDate?: number;
  assignmentTime?: AttemptStart['assignmentTime'];
  /** Only there once the candidate has attempted it. */
  assignmentSubmitStatus?: unknown;
  /** Shows also scores of 0. */
  questionVisible?: boolean;
  marks?: number;
  right?: number;
  wrong?: number;
  skipped?: number;
};

export type CandidateOption = { id: string | number; question: string };

export type CandidateQuestion = { id: string; questionText: string; options: CandidateOption[] };

import type { AssessmentResult } from '@/core/navigation/routes';
import type { StoredAssessment } from '../form/records';

/** Explains the answer of a question, in words or with a file. */
export type Explanation = {
  comment?: string;
  attachment?: { attachmentUrl?: string; attachmentType?: string };
};

export type Option = { id: number; question: string };

/** A question of a finished attempt. */
export type AttemptedQuestion = Explanation & {
  id: string;
  questionText: string;
  options: Option[];
  /** The id of the right option. */
  correctOption: number;
  /** The id of the chosen option. 0 or less is none of them, and nothing at all means that there is no record. */
  userOption?: number;
  /** The chosen option was right; told of a newsletter's questions. */
  userAnswer?: boolean;
  appeared?: boolean;
};

/** One candidate's line in the results of an assessment. */
export type AppearedRow = AssessmentResult & {
  assignmentSubmitId: string;
  studentClass?: string;
  right: number;
  wrong: number;
  skipped: number;
  marks: number;
  /** In seconds. */
  assignmentSubmitTime?: number;
  assignmentStatus?: string;
};

/** An assessment as its author and the school see it. */
export type AssessmentDetail = StoredAssessment & {
  assignmentStatus?: string;
  facultyId?: string;
  /** None where it is about the news. */
  subject?: { name?: string };
  categories?: string[];
  chapter?: unknown[];
  chapterCount?: number;
};

export type McqQuestion = {
  /** Of its entry in the list. */
  id: string;
  questionId: string;
  questionText: string;
  options: readonly string[];
  className?: string;
  subjectName?: string;
  topicName?: string;
  questionBankLevel?: string;
  questionInstituteRefId?: string;
};

/** Who practises. */
export type PracticeReader = { userId: string | undefined; instituteId: string | null };

export type McqAnswer = PracticeReader & {
  className: string | undefined;
  questionId: string;
  questionInstituteRefId: string | null;
  questionLevel: string | null;
  subjectName: string | undefined;
  topicName: string | undefined;
  /** Counts from 1. */
  userSelectAnswer: number;
};

export type McqScore = { totalAttempted?: number; totalCorrect?: number; wrong?: number; totalScore?: number };

/** Options are counted from 1. */
export type AttemptedMcq = {
  _id: string;
  questionText: string;
  options: readonly string[];
  userSelectedAnswer?: number;
  correctOption?: number;
  createTime?: number | string;
  /** The address of a file. */
  attachment?: string;
};

export type AttemptedMcqFilter = { className: string; subject?: string };

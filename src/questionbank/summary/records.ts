/** A teacher who has written questions. */
export type FacultyRef = { userId: string; userName: string };

/** What a school has for one subject of one class. */
export type InstituteSummaryRow = {
  className: string;
  subjectName: string;
  facultyCount?: number;
  questionCount?: number;
  facultyDetailsSet: FacultyRef[];
};

export type FacultyQuestionCountRow = { facultyName?: string; userId: string; questionCount?: number };

export type QuestionSummaryRow = {
  /** Questions come without an id: tells one from another. */
  key: string;
  createTime?: number | string;
  questionText?: string;
  options: string[];
  /** Counts from 1. */
  correctOption?: number;
  className?: string;
  subjectName?: string;
  topicName?: string;
  questionBankLevel?: string;
  /** Other schools have it too. */
  isGlobalVisible?: boolean;
  attemptCount?: number;
  instituteCount?: number;
  globalCount?: number;
  /** The address of a file. */
  attachment?: string;
};

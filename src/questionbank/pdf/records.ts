/** A question that can be put into a file. */
export type DownloadCandidateQuestion = { _id: string; createTime?: number | string; questionText?: string };

/** A file that was made of questions. */
export type QuestionDownloadRecord = {
  id: string;
  createTime?: number | string;
  className: string[];
  subject?: string;
  topic: string[];
  questionIds: string[];
};

/** `correctOption` counts from 1. */
export type DownloadedQuestion = { questionText?: string; options: string[]; correctOption?: number };

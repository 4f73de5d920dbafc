import type { CategoryKey, TopicKey } from '../categories';

/** A forum as its author wrote it. */
export type ForumText = {
  topic: TopicKey;
  community: CategoryKey;
  title: string;
  /** The author, without "user-". */
  by: string;
  /** HTML from the web app's editor. */
  body: string;
  /** What students, or those whom it is for, have said in it; without any, nobody has come yet. */
  answers: string[];
  participationType?: 'STUDENTS_ONLY' | 'TEACHERS_ONLY' | 'SCHOOLS_ONLY';
  schoolOnly?: true;
  closed?: true;
  /** The slug of the news article that it is about. */
  article?: string;
};

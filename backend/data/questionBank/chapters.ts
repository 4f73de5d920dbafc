import type { Chapters } from '../assessments/library/chapters';

/** What a teacher has written for a class, from the easy questions of a chapter to the hard ones. */
export type Written = {
  /** The teacher's user id, after its first word. */
  by: string;
  studentClass: string;
  subject: string;
  /** The parts of a question are its text, the right option and the wrong ones. */
  chapters: Chapters;
};

import type { AttemptedQuestion } from '@/assessment/results/records';
import type { Announcement } from '../config/records';

/** A newsletter that has gone out. */
export type DailyNewsItem = {
  id: string;
  slug: string;
  /** Behind the school's custom URL, it finds the articles; an issue without has none to show. */
  showSlug?: string;
  date?: string;
  /** The days that it tells of. */
  biffurcatedDate?: string;
  studentClass: string[];
  qnaSubmitCount?: number;
  /** What became of the reader's answers; "INITIAL" while they can still be given. */
  qnaCanidateStatus?: string;
  qnaDetailShow?: boolean;
  birthdayWishesShow?: boolean;
  announcementShow?: boolean;
};

export type Marks = { right?: number; wrong?: number; skipped?: number };

export type BirthdayWish = {
  candidateId: string;
  username?: string;
  studentClass?: string;
  attachment?: { attachmentUrl?: string };
};

/** What an issue has besides its articles, for one reader. */
export type QnaEntry = {
  entityId: string;
  attempted: boolean;
  /** The reader may answer. */
  qnaApplicable: boolean;
  /** With the reader's answers, once there are some. */
  questions: AttemptedQuestion[];
  marks?: Marks;
  birthdayWishes: BirthdayWish[];
  birthdayWishesMessage?: string;
  announcements: Announcement[];
};

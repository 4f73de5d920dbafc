import type { TimeParts } from '../assessments/assessment';
import { refuse } from '../replies';
import { required } from '../requests';

export type Announcement = { title: string; message: string; attachmentUrl: string | null };

export type Frequency = 'DAILY' | 'WEEKLY' | 'MONTHLY' | 'CUSTOM';

/** What a school decides about a newsletter. */
export type ConfigContent = {
  studentClass: string[];
  categories: string[];
  articleCount: number;
  emails: string[];
  qna: boolean;
  listenNews: boolean;
  announcement: boolean;
  announcements: Announcement[];
  frequency: Frequency;
  /** Upper-case names of days. */
  scheduleDays?: string[];
  executionTime?: TimeParts;
  /** A moment of the day; 0 of a custom newsletter that is issued at once. */
  executionDay?: number;
  customNewsletterData?: {
    startTime: number;
    endTime: number;
    articleIds: string[];
    recommendedArticleIds: string[];
  };
  birthdayWishes: boolean;
  birthdayWishUserId: string[];
  birthdayWishesMessage?: string;
};

export type Config = ConfigContent & {
  id: string;
  instituteId: string;
  createTime: number;
  startNewsLetter: boolean;
  /** A custom newsletter cannot be changed once it has been issued. */
  edit: boolean;
  /** Up to when its issues have been made. */
  issuedUntil: number;
};

export type Configs = ReturnType<typeof createConfigs>;

/** The newsletters that schools have set up, newest first. */
export function createConfigs() {
  const all: Config[] = [];
  return {
    all,
    find: (id: string | undefined, name = 'id') =>
      all.find((each) => each.id === required(id, name)) ?? refuse(404, 'No such newsletter'),
    /** Whether a class gets a newsletter that is still to be issued. */
    covers: (school: string, studentClass: string) =>
      all.some((each) => each.instituteId === school && each.edit && each.studentClass.includes(studentClass)),
  };
}

import { listIn, readList, readPlainList, readTexts } from '@/core/api/contents';

export type Frequency = 'DAILY' | 'WEEKLY' | 'MONTHLY' | 'CUSTOM';

/** Something a school tells its readers in each issue. */
export type Announcement = {
  title: string;
  message: string;
  attachmentUrl?: string | null;
};

type TimeParts = { hours: number; minutes: number; seconds: number };

/** What a school decides about a newsletter. Times are epoch milliseconds. */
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
  /** 0 for a custom newsletter without a schedule. */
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

export type NewsletterConfig = Partial<ConfigContent> & {
  id: string;
  studentClass: string[];
  categories: string[];
  emails: string[];
  announcements: Announcement[];
  createTime?: number;
  /** It is being issued. */
  startNewsLetter?: boolean;
  /** False once it can only be looked at. */
  edit?: boolean;
};

export type SuggestedArticle = { _id: string; header: string };

/** What a school may put into its newsletters. */
export type FeatureSwitches = {
  qna?: boolean;
  listenNews?: boolean;
  announcement?: boolean;
  birthdayWishes?: boolean;
};

export const readConfigs = (contents: unknown) =>
  readList<NewsletterConfig>(contents, ({ id }) => id, [
    'studentClass',
    'categories',
    'emails',
    'announcements',
    'scheduleDays',
    'executionTime',
    'customNewsletterData',
    'birthdayWishUserId',
  ]).map((config) => ({
    ...config,
    studentClass: readTexts(listIn(config.studentClass)),
    categories: readTexts(listIn(config.categories)),
    emails: readTexts(listIn(config.emails)),
    announcements: readPlainList<Announcement>(listIn(config.announcements), ({ title }) => title),
  }));

export const readArticles = (contents: unknown) =>
  readPlainList<SuggestedArticle>(contents, ({ _id, header }) => _id && header);

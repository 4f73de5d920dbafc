import dayjs from 'dayjs';
import { listIn, readTexts } from '@/core/api/contents';
import { type Day, dayText } from '@/core/text/days';
import type { PickedDays } from '@/ui/range/dayRange';
import type { Announcement, Frequency, NewsletterConfig, SuggestedArticle } from '../records';

/** What a newsletter's form is filled in with. The time is a text as "14:05". */
export type NewsletterValues = {
  classes: string[];
  categories: string[];
  emails: string[];
  /** As it is typed. */
  articleCount: string;
  qna: boolean;
  listenNews: boolean;
  frequency: Frequency;
  /** Upper-case names of days. */
  days: string[];
  time: string;
  day: Day;
  /** A custom newsletter is issued at a day and time of its own. */
  scheduled: boolean;
  /** The days that the news of a custom newsletter are from. */
  range: PickedDays | null;
  /** What there is to choose from; null until articles have been asked for here. */
  suggested: SuggestedArticle[] | null;
  recommendedIds: string[];
  articleIds: string[];
  announcement: boolean;
  announcements: Announcement[];
  birthdayWishes: boolean;
  candidateIds: string[];
  birthdayMessage: string;
};

export const frequencies: readonly { value: Frequency; label: string }[] = [
  { value: 'DAILY', label: 'Daily' },
  { value: 'WEEKLY', label: 'Weekly' },
  { value: 'MONTHLY', label: 'Monthly' },
  { value: 'CUSTOM', label: 'Custom' },
];

export const weekdays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'] as const;
const wholeWeek = weekdays.map((day) => day.toUpperCase());

export const newValues = (): NewsletterValues => ({
  classes: [],
  categories: [],
  emails: [],
  articleCount: '',
  qna: false,
  listenNews: false,
  frequency: 'DAILY',
  days: wholeWeek,
  time: dayjs().format('HH:mm'),
  day: dayText(),
  scheduled: false,
  range: null,
  suggested: null,
  recommendedIds: [],
  articleIds: [],
  announcement: false,
  announcements: [],
  birthdayWishes: false,
  candidateIds: [],
  birthdayMessage: '',
});

/** What changes with the frequency. */
export function withFrequency(frequency: Frequency): Partial<NewsletterValues> {
  if (frequency === 'DAILY') return { frequency, days: wholeWeek };
  return frequency === 'WEEKLY' ? { frequency, days: [] } : { frequency };
}

/** A weekly newsletter has one day, a daily one at least two. */
export function toggleDay({ frequency, days }: NewsletterValues, day: string) {
  if (frequency === 'WEEKLY') return [day];
  if (!days.includes(day)) return [...days, day];
  return days.length > 2 ? days.filter((each) => each !== day) : days;
}

/** Whether its form asks for a time of issue. */
export const hasIssueTime = ({ frequency, scheduled }: NewsletterValues) => frequency !== 'CUSTOM' || scheduled;

export const hasIssueDay = ({ frequency, scheduled }: NewsletterValues) =>
  frequency === 'MONTHLY' || (frequency === 'CUSTOM' && scheduled);

export function valuesOf(config: NewsletterConfig): NewsletterValues {
  const { executionTime, executionDay, customNewsletterData: custom } = config;
  const values = newValues();
  return {
    ...values,
    classes: config.studentClass,
    categories: config.categories,
    emails: config.emails,
    articleCount: String(config.articleCount ?? ''),
    qna: config.qna === true,
    listenNews: config.listenNews === true,
    frequency: config.frequency ?? values.frequency,
    days: (config.scheduleDays ?? []).map((day) => day.toUpperCase()),
    time: executionTime ? dayjs().hour(executionTime.hours).minute(executionTime.minutes).format('HH:mm') : values.time,
    day: executionDay || values.day,
    scheduled: config.frequency === 'CUSTOM' && Boolean(executionDay),
    range: custom?.startTime ? { startDate: custom.startTime, endDate: custom.endTime || undefined } : null,
    recommendedIds: readTexts(listIn(custom?.recommendedArticleIds)),
    articleIds: readTexts(listIn(custom?.articleIds)),
    announcement: config.announcement === true,
    announcements: config.announcements,
    ...(config.birthdayWishes && {
      birthdayWishes: true,
      candidateIds: readTexts(listIn(config.birthdayWishUserId)),
      birthdayMessage: config.birthdayWishesMessage ?? '',
    }),
  };
}

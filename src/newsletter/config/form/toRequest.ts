import dayjs from 'dayjs';
import { momentOf, SAME_DAY_EVERYWHERE } from '@/core/text/days';
import type { ConfigContent } from '../records';
import { hasIssueDay, hasIssueTime, type NewsletterValues } from './values';

/**
 * What is asked for by the days of the news: from the start of the first to the end of the last; 0 for one that is not picked.
 */
export const periodOf = ({ range }: NewsletterValues) => ({
  startTime: range ? dayjs(range.startDate).startOf('day').valueOf() : 0,
  endTime: range?.endDate ? dayjs(range.endDate).endOf('day').valueOf() : 0,
});

function timeParts(time: string) {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return { hours, minutes, seconds: 0 };
}

export function toRequest(values: NewsletterValues, instituteId: string) {
  const { frequency, birthdayWishes, announcement, range } = values;
  const content: ConfigContent = {
    studentClass: values.classes,
    categories: values.categories,
    articleCount: Number.parseInt(values.articleCount, 10),
    emails: values.emails,
    qna: values.qna,
    listenNews: values.listenNews,
    announcement,
    announcements: announcement ? values.announcements : [],
    frequency,
    birthdayWishes,
    birthdayWishUserId: values.candidateIds,
    ...(birthdayWishes && { birthdayWishesMessage: values.birthdayMessage }),
    ...(hasIssueTime(values) && { executionTime: timeParts(values.time) }),
    ...(hasIssueDay(values) && { executionDay: momentOf(values.day, SAME_DAY_EVERYWHERE) }),
    ...((frequency === 'DAILY' || frequency === 'WEEKLY') && { scheduleDays: values.days }),
    ...(frequency === 'CUSTOM' && {
      customNewsletterData: {
        startTime: range ? momentOf(range.startDate, SAME_DAY_EVERYWHERE) : 0,
        endTime: range?.endDate ? momentOf(range.endDate, SAME_DAY_EVERYWHERE) : 0,
        articleIds: values.articleIds,
        recommendedArticleIds: values.recommendedIds,
      },
    }),
  };
  return { ...content, instituteId, emailToClass: [], qnaTime: { hours: 0, minutes: 0, seconds: 0 } };
}

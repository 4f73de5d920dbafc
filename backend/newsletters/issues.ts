import { randomUUID } from 'node:crypto';
import type { Article } from '../news/articles';
import { refuse } from '../replies';
import { required } from '../requests';
import type { Schools } from '../school/schools';
import type { Birthdays } from './birthdays';
import type { Announcement, Config, Configs } from './configs';
import { timesBetween } from './schedule';

const DAY = 24 * 60 * 60 * 1000;

export type Issue = {
  id: string;
  /** Names the issue by itself; in addresses of its articles it follows the school's own. */
  slug: string;
  configId: string;
  instituteId: string;
  studentClass: string[];
  createTime: number;
  /** The first of the days that it tells of. */
  since: number;
  articles: Article[];
  /** Else its articles have no clips. */
  listenNews: boolean;
  qna: boolean;
  announcements: Announcement[];
  /** User ids of those whom it congratulates. */
  birthdays: string[];
  birthdayWishesMessage?: string;
};

/** The chosen option's id by the question's. */
export type Answers = Partial<Record<string, number>>;
export type Attempt = { id: string; issueId: string; userId: string; answers: Answers };

export type Issues = ReturnType<typeof createIssues>;

const spans = { DAILY: 1, WEEKLY: 7, MONTHLY: 30, CUSTOM: 1 };

const idsIn = ({ articles }: Issue) => articles.map(({ _id }) => _id);

const dated = (time: number) => {
  const date = new Date(time);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].map((part) => `${part}`.padStart(2, '0')).join('-');
};

/** The newsletters that have gone out, newest first, and who has answered their questions. */
export function createIssues(configs: Configs, articles: Article[], birthdays: Birthdays, schools: Schools) {
  const issues: Issue[] = [];
  const attempts: Attempt[] = [];

  function contentOf({ id, articleCount, categories, customNewsletterData }: Config, time: number) {
    if (customNewsletterData) return articles.filter(({ _id }) => customNewsletterData.articleIds.includes(_id));
    const told = new Set(issues.filter(({ configId }) => configId === id).flatMap(idsIn));
    return articles
      .filter((each) => each.createTime <= time && categories.includes(each.category) && !told.has(each._id))
      .slice(0, articleCount);
  }

  function issue(config: Config, time: number) {
    const { instituteId, studentClass, frequency, customNewsletterData } = config;
    const since = customNewsletterData?.startTime || time - (spans[frequency] - 1) * DAY;
    const celebrated =
      frequency === 'CUSTOM'
        ? config.birthdayWishUserId
        : birthdays.between(instituteId, studentClass, since, time).map(({ userId }) => userId);
    issues.push({
      id: `issue-${issues.length + 1}`,
      slug: `newsletter-${dated(time)}-${issues.length + 1}`,
      configId: config.id,
      instituteId,
      studentClass,
      createTime: time,
      since,
      articles: contentOf(config, time),
      listenNews: config.listenNews,
      qna: config.qna,
      announcements: config.announcements,
      birthdays: config.birthdayWishes ? celebrated : [],
      birthdayWishesMessage: config.birthdayWishesMessage,
    });
    if (frequency === 'CUSTOM') config.edit = false;
  }

  /** Makes what has become due since somebody last asked. */
  function catchUp() {
    const now = Date.now();
    for (const config of configs.all) {
      const isRunning = config.startNewsLetter && config.edit;
      const times = isRunning ? timesBetween(config, config.issuedUntil, now) : [];
      for (const time of times) issue(config, time);
      config.issuedUntil = now;
    }
    return [...issues].sort((one, other) => other.createTime - one.createTime);
  }

  return {
    catchUp,
    attempts,
    attemptsAt: ({ id }: Issue) => attempts.filter(({ issueId }) => issueId === id),
    attemptOf: ({ id }: Issue, userId: string) =>
      attempts.find((each) => each.issueId === id && each.userId === userId),
    submit({ id }: Issue, userId: string, answers: Answers) {
      attempts.push({ id: randomUUID(), issueId: id, userId, answers });
    },
    /** By its own slug, or as the list of its articles is addressed. */
    find(key: string | undefined) {
      const slug = required(key, 'slug');
      const isMeant = (each: Issue) =>
        slug.endsWith(each.slug) &&
        ['', '-', `${schools.profile(each.instituteId).customUrl}-`].includes(slug.slice(0, -each.slug.length));
      return catchUp().find(isMeant) ?? refuse(404, 'No such newsletter');
    },
    /** Every newsletter that runs goes out now, whatever its schedule. */
    issueNow() {
      catchUp();
      for (const config of configs.all.filter(({ startNewsLetter, edit }) => startNewsLetter && edit)) {
        issue(config, Date.now());
      }
    },
  };
}

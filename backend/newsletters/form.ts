/*
 * Turns the untyped body of a request into a ConfigContent, or refuses it with status 400.
 * readConfig is the way in: it checks the general fields itself and leaves the schedule, the
 * announcements and the custom articles to the helpers above it. A refusal ends the reading, so a
 * caller gets a complete configuration or none.
 */
import { newsCategories } from '../data/school/categories';
import { schoolClasses } from '../data/school/subjects';
import { refuse } from '../replies';
import { numberIn, recordIn, recordsIn, textIn, textsIn } from '../values';
import type { Announcement, ConfigContent, Frequency } from './configs';

const frequencies: Frequency[] = ['DAILY', 'WEEKLY', 'MONTHLY', 'CUSTOM'];
const weekdays = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'];

/** Texts of which each is on offer, and at least one is chosen. */
function chosenFrom(value: unknown, known: string[], name: string) {
  // Repeats go before anything is counted: MONDAY sent twice is one day, and so passes as the
  // single day of a weekly newsletter.
  const chosen = [...new Set(textsIn(value))];
  if (chosen.length === 0) refuse(400, `${name} is missing`);
  return chosen.every((each) => known.includes(each)) ? chosen : refuse(400, `${name} is not on offer`);
}

/**
 * An attachment that reads as empty text is stored as null, which is how the Announcement type
 * marks its absence.
 */
function readAnnouncement(sent: Record<string, unknown>): Announcement {
  const [title, message] = [textIn(sent.title), textIn(sent.message)];
  if (title.length > 25) refuse(400, 'The title of an announcement is too long');
  if (message.length > 140) refuse(400, 'The message of an announcement is too long');
  return { title, message, attachmentUrl: textIn(sent.attachmentUrl) || null };
}

function readTime(value: unknown) {
  const { hours, minutes, seconds } = recordIn(value);
  const time = { hours: numberIn(hours), minutes: numberIn(minutes), seconds: numberIn(seconds) };
  // The hours are also looked at as they were sent, so that an absent time is refused and not
  // taken for midnight.
  const isTime = hours !== undefined && time.hours >= 0 && time.hours < 24 && time.minutes < 60 && time.seconds < 60;
  return isTime ? time : refuse(400, 'executionTime is missing');
}

/** When the newsletter is issued. */
function readSchedule(sent: Record<string, unknown>, frequency: Frequency) {
  // A custom newsletter without a moment is issued at once, so it needs no executionTime; with a
  // moment, the time is required too.
  if (frequency === 'CUSTOM') {
    const executionDay = numberIn(sent.executionDay);
    return executionDay ? { executionDay, executionTime: readTime(sent.executionTime) } : { executionDay };
  }
  const executionTime = readTime(sent.executionTime);
  if (frequency === 'MONTHLY') {
    return { executionTime, executionDay: numberIn(sent.executionDay) || refuse(400, 'executionDay is missing') };
  }
  // Left for daily and weekly newsletters: a daily one may name several days, a weekly one exactly
  // one.
  const scheduleDays = chosenFrom(sent.scheduleDays, weekdays, 'scheduleDays');
  if (frequency === 'WEEKLY' && scheduleDays.length > 1) refuse(400, 'A weekly newsletter has one day');
  return { executionTime, scheduleDays };
}

function readArticles(value: unknown) {
  const sent = recordIn(value);
  const articleIds = textsIn(sent.articleIds);
  if (articleIds.length === 0) refuse(400, 'articleIds is missing');
  return {
    startTime: numberIn(sent.startTime),
    endTime: numberIn(sent.endTime),
    articleIds,
    recommendedArticleIds: textsIn(sent.recommendedArticleIds),
  };
}

export function readConfig(sent: Record<string, unknown>, knownEmails: string[]): ConfigContent {
  const frequency = frequencies.find((each) => each === sent.frequency) ?? refuse(400, 'frequency is missing');
  const isCustom = frequency === 'CUSTOM';
  // A count sent as text is accepted, so '2' becomes 2; 2.5 and an absent count both fail the
  // integer test.
  const articleCount = Number(sent.articleCount);
  if (!Number.isInteger(articleCount) || articleCount < 2 || articleCount > 30) {
    refuse(400, 'A newsletter has 2 to 30 articles');
  }
  const emails = chosenFrom(sent.emails, knownEmails, 'emails');
  if (emails.length > 9) refuse(400, 'You can add up to 9 emails only');
  // Announcements sent while the switch is off are dropped unread, so their faults refuse nothing.
  const announcements = sent.announcement === true ? recordsIn(sent.announcements).map(readAnnouncement) : [];
  if (sent.announcement === true && announcements.length === 0) refuse(400, 'announcements is missing');
  const birthdayWishUserId = textsIn(sent.birthdayWishUserId);
  // Only a custom newsletter must name whom it congratulates; for the other frequencies the names
  // are looked up by date when an issue is made.
  if (isCustom && sent.birthdayWishes === true && birthdayWishUserId.length === 0) {
    refuse(400, 'birthdayWishUserId is missing');
  }
  const birthdayWishesMessage = textIn(sent.birthdayWishesMessage);
  if (birthdayWishesMessage.length > 60) refuse(400, 'The birthday message is too long');
  // Classes, categories, schedule and custom articles are checked while this object is built, so a
  // refusal can still come from here.
  return {
    studentClass: chosenFrom(sent.studentClass, schoolClasses, 'studentClass'),
    categories: chosenFrom(sent.categories, newsCategories, 'categories'),
    articleCount,
    emails,
    qna: sent.qna === true,
    listenNews: sent.listenNews === true,
    announcement: sent.announcement === true,
    announcements,
    frequency,
    ...readSchedule(sent, frequency),
    customNewsletterData: isCustom ? readArticles(sent.customNewsletterData) : undefined,
    birthdayWishes: sent.birthdayWishes === true,
    birthdayWishUserId,
    birthdayWishesMessage,
  };
}

import { dayError } from '@/ui/form/formRules';
import { hasIssueDay, hasIssueTime, type NewsletterValues } from './values';

const MOST_EMAILS = 9;
const MOST_ARTICLES = 30;
const LONGEST_WISH = 60;

export const COUNT_MISSING = 'Please enter article count of newsletter';
export const CATEGORY_MISSING = 'Please select at least one category to continue';

export function countError(articleCount: string) {
  if (!articleCount.trim() || Number.isNaN(Number(articleCount))) return COUNT_MISSING;
  const count = Number.parseInt(articleCount, 10);
  if (count < 2)
    return 'A minimum of 2 articles is required. You’ve selected only 1. Please select at least one more article to proceed.';
  return count > MOST_ARTICLES
    ? `You’ve selected more than the allowed limit of ${MOST_ARTICLES} articles. Please reduce your selection to a maximum of ${MOST_ARTICLES} articles to proceed.`
    : '';
}

function emailsError({ length }: string[]) {
  if (length === 0) return 'Please add atleast one email';
  return length > MOST_EMAILS ? `You can add up to ${MOST_EMAILS} emails only` : '';
}

const unless = (isFine: boolean, message: string) => (isFine ? '' : message);

export function errorsOf(values: NewsletterValues) {
  const { frequency, articleCount, articleIds, birthdayWishes } = values;
  const isCustom = frequency === 'CUSTOM';

  return {
    classes: unless(values.classes.length > 0, 'Please select a class to continue'),
    categories: unless(values.categories.length > 0, CATEGORY_MISSING),
    emails: emailsError(values.emails),
    articleCount: countError(articleCount),
    days: unless(
      frequency !== 'WEEKLY' || values.days.length > 0,
      'Please pick atleast one day of the week to continue. Tip:Need help deciding? You can always change your selection later!',
    ),
    articleIds: unless(
      !isCustom || articleIds.length > 0 || !(Number.parseInt(articleCount, 10) >= 2),
      `Please select articles from your chosen date range to match the requried count. Please select ${articleCount} articles to continue.`,
    ),
    birthdayMessage: unless(
      !birthdayWishes || values.birthdayMessage.trim().length <= LONGEST_WISH,
      `Max ${LONGEST_WISH} characters are allowed!`,
    ),
    day: hasIssueDay(values) ? dayError(values.day) : '',
    time: unless(!hasIssueTime(values) || values.time !== '', 'Please select a time for execution'),
    announcements: unless(
      !values.announcement || values.announcements.length > 0,
      'Please add atleast one announcement',
    ),
    candidateIds: unless(
      !isCustom || !birthdayWishes || values.candidateIds.length > 0,
      'Please select atleast one candidate to continue',
    ),
  };
}

/** Whether the field for the count takes a text: nothing yet, or what begins with a number above 0. */
export const isCountText = (text: string) => text === '' || Number.parseInt(text, 10) > 0;

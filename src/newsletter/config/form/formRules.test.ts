import { dayText } from '@/core/text/days';
import { readConfigs } from '../records';
import { errorsOf } from './errorsOf';
import { toRequest } from './toRequest';
import { hasIssueTime, type NewsletterValues, newValues, toggleDay, valuesOf, withFrequency } from './values';

const valid: NewsletterValues = {
  ...newValues(),
  classes: ['EIGHT'],
  categories: ['WORLD'],
  emails: ['office@school.example'],
  articleCount: '3',
};
const wish = 'x'.repeat(60);

test.each<[string, Partial<NewsletterValues>, (keyof NewsletterValues)[]]>([
  ['a valid form', {}, []],
  ['an empty one', newValues(), ['classes', 'categories', 'emails', 'articleCount']],
  ['ten addresses', { emails: Array(10).fill('a@b.example') }, ['emails']],
  ['a count of one', { articleCount: '1' }, ['articleCount']],
  ['a count of 31', { articleCount: '31' }, ['articleCount']],
  ['a count that is no number', { articleCount: '12a' }, ['articleCount']],
  ['a broken count', { articleCount: '2.5' }, []],
  ['a week without a day', withFrequency('WEEKLY'), ['days']],
  ['no time', { time: '' }, ['time']],
  ['a custom one without articles or time', { frequency: 'CUSTOM', time: '' }, ['articleIds']],
  ['no announcement', { announcement: true }, ['announcements']],
  ['a long wish', { birthdayWishes: true, birthdayMessage: `${wish}x` }, ['birthdayMessage']],
  ['a wish with blanks around', { birthdayWishes: true, birthdayMessage: ` ${wish} ` }, []],
  ['nobody to wish', { frequency: 'CUSTOM', articleIds: ['a'], birthdayWishes: true }, ['candidateIds']],
])('%s', (_, part, wrong) => {
  const errors = Object.entries(errorsOf({ ...valid, ...part }));
  expect(errors.filter(([, message]) => message).map(([name]) => name)).toEqual(wrong);
});

test.each<[string, Partial<NewsletterValues>, string[]]>([
  ['daily', {}, ['executionTime', 'scheduleDays']],
  ['weekly', { frequency: 'WEEKLY' }, ['executionTime', 'scheduleDays']],
  ['monthly', { frequency: 'MONTHLY' }, ['executionTime', 'executionDay']],
  ['custom', { frequency: 'CUSTOM' }, ['customNewsletterData']],
  [
    'scheduled custom',
    { frequency: 'CUSTOM', scheduled: true },
    ['executionTime', 'executionDay', 'customNewsletterData'],
  ],
])('a %s newsletter is sent with its own schedule, and opens as it was saved', (_, part, sent) => {
  const values = { ...valid, ...part, time: '21:05', day: '2026-03-05' };
  const request = toRequest(values, 'school');
  const schedule = ['executionTime', 'executionDay', 'scheduleDays', 'customNewsletterData'];
  expect(
    Object.keys(request)
      .filter((name) => schedule.includes(name))
      .sort(),
  ).toEqual(sent.sort());

  const opened = valuesOf({ ...request, id: 'stored' });
  expect(opened.scheduled).toBe(values.scheduled);
  if (hasIssueTime(values)) expect(opened.time).toBe('21:05');
  if (sent.includes('executionDay')) expect(dayText(opened.day)).toBe('2026-03-05');
});

test('an update leaves the days that nobody has changed, whatever the time zone they were set in', () => {
  const custom = { startTime: Date.UTC(2026, 2, 1, 18, 30), endTime: Date.UTC(2026, 2, 4, 18, 29, 59, 999) };
  const customNewsletterData = { ...custom, articleIds: [], recommendedArticleIds: [] };
  const executionDay = Date.UTC(2026, 2, 9, 23, 30);
  const config = readConfigs([{ id: 'stored', frequency: 'CUSTOM', executionDay, customNewsletterData }])[0];
  expect(config && toRequest(valuesOf(config), 'school')).toMatchObject({ executionDay, customNewsletterData });
});

test('what was switched off or left open is not sent', () => {
  const request = toRequest(
    {
      ...valid,
      articleCount: '2.5',
      frequency: 'CUSTOM',
      range: { startDate: '2026-03-05' },
      announcements: [{ title: 'Sports day', message: 'Bring shoes' }],
      birthdayMessage: 'Happy birthday',
    },
    'school',
  );
  expect(request).toMatchObject({ articleCount: 2, announcements: [] });
  expect(request).not.toHaveProperty('birthdayWishesMessage');
  expect(request.customNewsletterData).toMatchObject({ startTime: Date.UTC(2026, 2, 5, 10), endTime: 0 });
});

test.each<[string, NewsletterValues['frequency'], string[], string, string[]]>([
  ['moves the day of a weekly one', 'WEEKLY', ['MONDAY'], 'TUESDAY', ['TUESDAY']],
  ['keeps the day of a weekly one', 'WEEKLY', ['MONDAY'], 'MONDAY', ['MONDAY']],
  ['leaves a daily one two days', 'DAILY', ['MONDAY', 'TUESDAY'], 'MONDAY', ['MONDAY', 'TUESDAY']],
  ['takes a third away', 'DAILY', ['MONDAY', 'TUESDAY', 'FRIDAY'], 'MONDAY', ['TUESDAY', 'FRIDAY']],
])('a tap %s', (_, frequency, days, tapped, expected) => {
  expect(toggleDay({ ...valid, frequency, days }, tapped)).toEqual(expected);
});

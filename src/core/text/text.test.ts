import { abbreviatedFromNow } from './ages';
import {
  classLabel,
  classOption,
  classRank,
  convertLabels,
  convertToClass,
  studentClassLevel,
  transformClassName,
} from './classes';
import { deletionNotice } from './deletionNotice';
import { formatTime } from './formatTime';
import { getThumbnail, userReactionIcon } from './posts';
import { convertUnderscoreToSpace, formatStringRegex, toProperCase, truncateHtml } from './wording';

test.each([
  // value, in the community, bare, in question banks, rank
  ['TWO', 'Class TWO', 'TWO', '2', 2],
  ['THREE', 'Class 3', '3', '3', 3],
  ['TEN', 'Class 10', '10', '10', 10],
  ['ELEVEN', 'Class 11', '11', 'ELEVEN', 11],
  ['TWELVEONWARDS', 'Class 12 Onwards', '12 Onwards', 'TWELVEONWARDS', 13],
  ['UNKNOWN', 'Class UNKNOWN', 'UNKNOWN', 'UNKNOWN', 14],
  ['NA', 'NA', 'NA', 'NA', 14],
  [undefined, '', '', '', 14],
])('class %s', (value, level, bare, transformed, rank) => {
  expect([
    studentClassLevel(value),
    studentClassLevel(value, true),
    transformClassName(value),
    classRank(value),
  ]).toEqual([level, bare, transformed, rank]);
});

test.each([
  ['seven', '7'],
  ['ONE', '1'],
  ['TWELVE', '12'],
  ['TWELVEONWARDS', 'TWELVEONWARDS'],
  [undefined, ''],
])('class %s in the spotlight', (value, shown) => expect(convertToClass(value)).toBe(shown));

test.each([
  ['eleven', 'Class 11'],
  ['TWELVEONWARDS', 'TWELVEONWARDS'],
])('class %s in a history', (value, shown) => expect(convertLabels(value)).toBe(shown));

test.each([
  ['ONE', 'Class 1'],
  ['TWELVE', 'Class 12'],
  ['TWELVEONWARDS', 'Class 12 Onwards'],
  ['UNKNOWN', 'Unknown'],
])('class %s by its name', (value, shown) => expect(classLabel(value)).toBe(shown));

test.each([
  ['TWO', 'TWO'],
  ['THREE', 'Class 3'],
  ['TWELVEONWARDS', 'Class 12 Onwards'],
  ['UNKNOWN', 'Unknown'],
])('class %s to choose', (value, shown) => expect(classOption(value)).toBe(shown));

const twentyWords = Array.from({ length: 20 }, (_, index) => `w${index}`).join(' ');

test.each([
  ['exactly the limit', twentyWords, `<p>${twentyWords}</p>`],
  ['one word more', `${twentyWords} last`, `<p>${twentyWords}...</p>`],
  ['a tag at the end counts as a word', `${twentyWords}<br>`, `<p>${twentyWords}...</p>`],
  ['a tag that never closes is text', 'Hi <img src=x onerror=run()', '<p>Hi &lt;img src=x onerror=run()</p>'],
  ['nothing', undefined, '<p></p>'],
])('excerpt: %s', (_, html, excerpt) => {
  expect(truncateHtml(html)).toBe(excerpt);
});

test('capitals and underscores', () => {
  expect(formatStringRegex('JUNIOR_REPORTER of SEMI-FINALS')).toBe('Junior Reporter Of Semi-finals');
  expect(formatStringRegex(undefined)).toBe('');
  expect(convertUnderscoreToSpace('A_B_C')).toBe('A B C');
  expect(convertUnderscoreToSpace(7)).toBe(7);
});

test.each([
  ["ST. MARY'S", "St. Mary's"],
  ['ÉCOLE JOSÉ NÚÑEZ', 'École José Núñez'],
  ['5TH TIPS_AND_TRICKS', '5th Tips_and_tricks'],
])('%s in proper case', (text, shown) => expect(toProperCase(text)).toBe(shown));

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

test.each([
  [-5 * MINUTE, 'in 5m'],
  [-2000, 'now'],
  [0, 'now'],
  [MINUTE, '1m'],
  [5 * MINUTE, '5m'],
  [3 * DAY, '3d'],
  [30 * DAY, '1mo'],
  [730 * DAY, '2y'],
])('an age of %d ms is "%s"', (age, wording) => {
  expect(abbreviatedFromNow(Date.now() - age)).toBe(wording);
});

test.each([
  [0, '0:00'],
  [65.4, '1:05'],
  [600, '10:00'],
])('%d seconds', (seconds, shown) => expect(formatTime(seconds)).toBe(shown));

test('no time has no age', () => {
  expect(abbreviatedFromNow(undefined)).toBe('');
});

const logo = expect.stringMatching(/mobile-logo\.png$/);

test.each([
  ['picture', { attachmentType: 'COVER_IMAGE', attachmentUrl: 'cover' }, 'cover'],
  ['document', { attachmentType: 'PDF', relatedImages: ['first', 'second'] }, 'first'],
  ['document without pages', { attachmentType: 'PDF', attachmentUrl: 'file', relatedImages: [] }, logo],
  ['video', { attachmentType: 'VIDEO', attachmentUrl: 'film' }, 'still'],
  ['other file', { attachmentType: 'AUDIO', attachmentUrl: 'sound' }, logo],
])('thumbnail of a %s', (_, attachment, address) => {
  expect(getThumbnail({ attachmentIds: [attachment], thumbnail: 'still' })).toEqual(address);
});

test('a post without attachments shows the logo, a missing reaction no icon', () => {
  expect(getThumbnail({ thumbnail: 'still' })).toEqual(logo);
  expect(userReactionIcon(undefined)).toBe('');
});

test.each([
  [125_999, '2 minutes 5 seconds'],
  [3_600_000, '60 minutes 0 seconds'],
  [null, '0 minutes 0 seconds'],
])('an account that is deleted in %s ms has %s left', (milliseconds, left) =>
  expect(deletionNotice(milliseconds)).toContain(`permanently deleted in ${left}.`),
);

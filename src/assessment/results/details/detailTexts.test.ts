/*
 * Checks the wording of the details' texts against fixed examples.
 */
import { categoriesText, classText, durationText, topicCount } from './detailTexts';

// The helpers run while the table is built; the test itself compares. An empty chapter list falls
// back to the count, here 4.
test.each([
  [classText({ studentClass: 'SIX', sectionType: ['A', 'B'] }), '6 - A, B'],
  [classText({ studentClass: 'TWO', sectionType: [] }), 'TWO - '],
  [categoriesText(['Science', 'Sports']), 'Science, Sports'],
  [categoriesText(['Science', 'Sports', 'Fun', 'Travel', 'Tips']), 'Science, Sports +3 more'],
  [durationText({ hours: 1, minutes: 30, seconds: 0 }), '1hours 30minutes '],
  [durationText({ hours: 0, minutes: 0, seconds: 5 }), '5seconds'],
  [topicCount({ chapter: [], chapterCount: 4 }), 4],
])('%j', (text, expected) => expect(text).toBe(expected));

import { announcedReader, articleReader, deckReader, newsReader, publisherNewsReader, trendingReader } from './readers';
import type { UserDetails } from './records';

const individual: UserDetails = { type: 'INDIVIDUAL', userId: 'individual' };
const student: UserDetails = { type: 'CANDIDATE', userId: 'student' };
const institute: UserDetails = { type: 'INSTITUTE', userId: 'institute' };

test.each<[string, UserDetails | null, UserDetails | null, boolean, (string | undefined)[]]>([
  // who, stored user, previous user, signed in, whose [news, trending news, saves, likes, reading at a publisher, name for other screens]
  ['a visitor', null, null, false, [undefined, undefined, undefined, undefined, undefined, undefined]],
  [
    'an individual',
    individual,
    null,
    true,
    ['individual', 'individual', 'individual', 'individual', 'individual', 'individual'],
  ],
  [
    'an individual as a student',
    student,
    individual,
    true,
    ['individual', 'individual', 'individual', 'individual', 'student', 'individual'],
  ],
  ['a student', student, null, true, ['student', undefined, 'student', 'student', 'student', undefined]],
  ['an institute', institute, null, true, ['institute', 'institute', 'institute', 'institute', 'institute', undefined]],
  [
    'an administrator of an institute',
    institute,
    individual,
    true,
    ['individual', 'institute', 'institute', 'individual', 'institute', 'individual'],
  ],
])('%s', (_, user, previousUser, signedIn, expected) => {
  const session = { user, previousUser, signedIn };
  const readers = [newsReader, trendingReader, articleReader, deckReader, publisherNewsReader, announcedReader].map(
    (readerOf) => readerOf(session)?.userId,
  );
  expect(readers).toEqual(expected);
});

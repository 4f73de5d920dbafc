import { settings } from '@/core/settings';
import { queueFrom, trackOf } from './audioTracks';

const tracks = ['A', 'B', 'C', 'D', 'E'].map((_id) => trackOf({ _id }));

test.each([
  ['C', 'C D E A B'],
  ['A', 'A B C D E'],
  ['X', ''],
])('the queue begins with %s', (chosen, expected) => {
  const queue = queueFrom(tracks, chosen);
  expect(queue.map(({ id }) => id).join(' ')).toBe(expected);
});

test('an article becomes a track, also with half of its fields', () => {
  expect(
    trackOf({ s3url: 'clip', category: 'WORLD', subCategory: 'TRAVEL', createTime: '1700000000000' }),
  ).toMatchObject({
    url: 'clip',
    album: 'WORLD TRAVEL',
    date: '2023-11-14T22:13:20.000Z',
  });
  expect(trackOf({ category: 'WORLD' })).toMatchObject({ url: settings.FALLBACK_CLIP_URL, album: 'WORLD' });
});

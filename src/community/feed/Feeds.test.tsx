/*
 * Tests the feed from its parts up to the whole screen: the wording of what is viewed, the filter
 * menu on its own, and then the screen for several accounts against a simulated backend.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { CommunityFeeds } from './CommunityFeeds';
import { FilterMenu } from './FilterMenu';
import type { FeedFilter } from './filters';
import { viewing } from './viewing';

const FEED = '/post/getNewsFeed';

// Each row gives a topic, a community and the expected wording. Undefined and an empty string are
// different results: the first belongs to `all` without a community, the second to a topic that
// has no name.
test.each([
  ['all', undefined, undefined],
  ['all', 'science club', 'All in science club'],
  ['ACADEMICS', '', 'Academics'],
  ['UNHEARD_OF', '', ''],
])('topic %s of %s', (topic, community, shown) => expect(viewing(topic, community)).toBe(shown));

/**
 * Holds the filter as a feed does and prints its type and values, so that the tests can read what
 * is in force.
 */
function Filter() {
  const [filter, setFilter] = useState<FeedFilter>();
  return (
    <>
      <Text>In force: {filter ? [filter.type, ...filter.values].join(' ') : 'none'}</Text>
      <FilterMenu atOnce filter={filter} onFilter={setFilter} />
    </>
  );
}

test('another kind of filter replaces the one in force at once; a cancelled choice changes nothing', async () => {
  await renderScreen('CommunityFeeds', Filter, { account: 'candidate', params: {} });
  const choose = async (kind: string) => {
    await press('Filter the posts');
    await press(kind);
  };

  // Confirming needs at least one choice. "Class 7" and "Class 8" are the labels; the filter
  // carries `SEVEN` and `EIGHT`.
  await choose('Class');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await press('Class 7', 'checkbox');
  await press('Class 8', 'checkbox');
  await press('Confirm');
  screen.getByText('In force: studentClass SEVEN EIGHT');
  // Picking the other kind already puts `institute` in force, without values. The school ticked
  // afterwards is cancelled, so the text must be exactly "In force: institute", with no value
  // after it.
  await choose('School');
  await press(/^Banyan/, 'checkbox');
  await press('Cancel');
  screen.getByText('In force: institute');
  await choose('ALL');
  screen.getByText('In force: none');
});

// Only the first request to the feed is made to fail, so the one sent by "Try again" brings the
// posts.
test('posts that could not be loaded can be asked for again', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await renderScreen('CommunityFeeds', CommunityFeeds, {
    account: 'candidate',
    // One with few posts: here the list draws them all.
    params: { item: { slug: 'music-and-dance' } },
    prepare: ({ misbehave }) => misbehave(FEED, { status: 503 }, 1),
  });
  await press('Try again');
  expect(screen.getAllByRole('button', { name: 'Post menu' }).length).toBeGreaterThan(0);
});

test.each([
  ['who teaches at one', 'faculty', /^Open the post/],
  ['without any', 'reader', /no data to display/],
] as const)("in an institute's own community, an individual %s", async (_, account, shown) => {
  // One case is recognised by a button's label and the other by visible text, so both are searched
  // and a match in either is enough.
  await renderScreen('CommunityFeeds', CommunityFeeds, { account, params: { murmo: true } });
  expect(screen.queryAllByLabelText(shown).concat(screen.queryAllByText(shown))).not.toEqual([]);
});

test("in its own community, a school's posts are kept for its magazine", async () => {
  const { backend } = await renderScreen('CommunityFeeds', CommunityFeeds, {
    account: 'institute',
    params: { item: { slug: 'music-and-dance' }, murmo: true },
  });
  // Takes the first post each time, so the second opening looks at the post that was just saved.
  const openMenu = async () => {
    fireEvent.press(screen.getAllByRole('button', { name: 'Post menu' })[0]);
    await settled();
  };
  await openMenu();
  await press('Save For Magazine');
  // Matching against an array of one also checks that a single request was sent.
  expect(backend.requestsTo('/magazine/post/add')).toMatchObject([
    { status: 201, body: { instituteId: 'school-riverbend', markMagazineEntity: true } },
  ]);
  // The menu is opened again to see that its entry has turned into the opposite action.
  await openMenu();
  screen.getByRole('button', { name: 'Unsave For Magazine' });
});

/*
 * Tests the drawer through a small page that holds the topic as a feed screen would. The tests
 * open it with a button, act on its sections, and look at the topic, the route or the buttons that
 * result.
 */
import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { passTime, press } from '@/testing/actions';
import type { AccountName } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { LeftPanel } from './LeftPanel';

const pendingActions = { edit: jest.fn(), remove: jest.fn() };

/**
 * Prints the topic as text, so that a test can read what the drawer passed to `onTopic`.
 */
function Page() {
  const [topic, setTopic] = useState('all');
  return (
    <>
      <Text>Topic: {topic}</Text>
      <LeftPanel murmo={false} topic={topic} onTopic={setTopic} pendingActions={pendingActions} />
    </>
  );
}

/**
 * Fake timers are set before rendering, so that timers started by the screen are already under the
 * test's control. The returned `route` is a function, called later to read where the app has gone.
 */
async function open(account: AccountName) {
  jest.useFakeTimers();
  const { route } = await renderScreen('CommunityFeeds', Page, { account, params: {} });
  await press('Open the community panel');
  return route;
}

/**
 * Lets 300 ms pass first; the drawer counts as closed once its close button is gone.
 */
const isClosed = async () => {
  await passTime(300);
  return screen.queryByRole('button', { name: 'Close the community panel' }) === null;
};

// The button reads "Events" while the topic handed over is `EVENTS`. Opening the drawer a second
// time shows that the unfolded section outlives the closing.
test('a topic closes the drawer; what was folded out stays so', async () => {
  await open('candidate');
  await press('Saved Posts');
  await press('Events');
  expect(await isClosed()).toBe(true);
  screen.getByText('Topic: EVENTS');

  await press('Open the community panel');
  expect(screen.getByRole('button', { name: 'Saved Posts' })).toBeExpanded();
});

test('the own pending posts are counted whole; a list that goes on has a screen', async () => {
  const route = await open('candidate');
  screen.getByRole('button', { name: 'My Pending Posts (3)' });
  await press('My Contributions');
  await press('View More: My Contributions');
  expect(route()).toEqual({ name: 'ViewMore', params: { title: 'My Contributions', murmo: false } });
});

// Finding the contributions first shows that the drawer has been filled, so the missing section is
// not just one that has yet to load.
test('an institute sees no pending posts', async () => {
  await open('institute');
  screen.getByRole('button', { name: 'My Contributions' });
  expect(screen.queryByRole('button', { name: /My Pending Posts/ })).toBeNull();
});

/*
 * Checks the table of reported posts as an institute sees it. Each test tallies what the rows
 * show, makes a decision through the menu and compares the new tally with the old one. The fake
 * backend is made to fail or to hold its answers, so that the order of events can be set.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { ReportedPosts } from './ReportedPosts';

const LIST = '/report/list';

/** How many can be decided on, were removed, were kept, name who decided, and can be opened. */
const counts = () => [
  screen.queryAllByRole('button', { name: 'Action' }).length,
  screen.queryAllByText('Removed').length,
  screen.queryAllByText('Invalid').length,
  screen.queryAllByText('Riverbend School').length,
  screen.queryAllByRole('button', { name: 'View', disabled: false }).length,
];
/**
 * Numbers left out at the end count as no change: [3, 1, 0, 1, 4] changed by [-1] is [2, 1, 0, 1,
 * 4].
 */
const changed = (before: number[], by: number[]) => before.map((count, index) => count + (by[index] ?? 0));

/**
 * Takes the first row that still offers a decision; the menu has to be open before its entry can
 * be pressed.
 */
async function decide(decision: 'Remove' | 'Ignore') {
  fireEvent.press(screen.getAllByRole('button', { name: 'Action' })[0]);
  await settled();
  await press(decision);
}

// The changes follow the order of the tally. Removing takes away one Action and one usable View
// and adds one "Removed" and one name; ignoring adds "Invalid" instead and leaves View usable.
test.each([
  ['Remove', '/backend/report/remove', [-1, 1, 0, 1, -1]],
  ['Ignore', '/backend/report/ignore', [-1, 0, 1, 1, 0]],
] as const)('"%s" shows as done only once it is', async (decision, path, change) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('ReportedPosts', ReportedPosts, { account: 'institute' });
  const before = counts();

  // Fails a single time, so the same decision can go through on the second try below.
  backend.misbehave(path, { status: 503 }, 1);
  await decide(decision);
  screen.getByText(/went wrong/);
  expect(counts()).toEqual(before);

  await decide(decision);
  expect(counts()).toEqual(changed(before, [...change]));
});

test('a list that was asked for before a decision does not take it back', async () => {
  const { backend, route, goBack } = await renderScreen('ReportedPosts', ReportedPosts, { account: 'institute' });
  const before = counts();
  fireEvent.press(screen.getAllByRole('button', { name: /^Reports: / })[0]);
  await settled();
  expect(route()).toMatchObject({ name: 'ReportedByUsers', params: { entityId: expect.any(String) } });

  // The list's answer is held over the return and the decision and let through last, when it could
  // overwrite the new outcome.
  const showList = backend.hold(LIST);
  await goBack();
  await decide('Ignore');
  await showList();
  expect(counts()).toEqual(changed(before, [-1, 0, 1, 1, 0]));
});

test('a decision that fails is told also where its screen was left meanwhile', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('ReportedPosts', ReportedPosts, { account: 'institute' });
  backend.misbehave('/backend/report/remove', { status: 503 }, 1);
  // Held back so that the failure arrives after the other screen has opened.
  const answer = backend.hold('/backend/report/remove');
  await decide('Remove');
  fireEvent.press(screen.getAllByRole('button', { name: /^Reports: / })[0]);
  await settled();
  await answer();
  screen.getByText(/went wrong/);
});

test('where somebody else was quicker, the row offers nothing more and claims no outcome', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('ReportedPosts', ReportedPosts, { account: 'institute' });
  const before = counts();
  // Status 409 means that it was decided already. One Action disappears, but no outcome or name is
  // added.
  backend.misbehave('/backend/report/remove', { status: 409 }, 1);
  await decide('Remove');
  expect(counts()).toEqual(changed(before, [-1]));
});

/*
 * Tests the search screen through its field: when suggestions are requested and which are shown,
 * and how a finished search is opened, kept and removed.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { passTime, press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { Search } from './Search';

const field = () => screen.getByLabelText('Search in zentrovia');
/**
 * Sends each text as a change of its own, with no time passing in between, like fast typing.
 */
const type = (...texts: string[]) => {
  for (const text of texts) fireEvent.changeText(field(), text);
};

test('asks once for a text typed in one go, and offers five topics', async () => {
  const { backend } = await renderScreen('Search', Search, { account: 'reader' });
  const asked = () => backend.requestsTo('/recommend/recommended/suggested-tag/').map(({ query }) => query.description);

  jest.useFakeTimers();
  // Two characters bring "No match found", and the later check for an empty request list shows
  // that they were never sent.
  type('R', 'R&');
  await passTime(600);
  expect(screen.getByText('No match found')).toBeOnTheScreen();
  type('R&D t', 'R&D');
  // The request is due 500 ms after the last change: none at 499, one at 500, and only for the
  // final text.
  await passTime(499);
  expect(asked()).toEqual([]);
  await passTime(1);
  expect(asked()).toEqual(['R&D']);
  const topics = ['R&D', 'Jobs', 'Inventors', 'Food', 'Experiments'];
  // 'Waste' is the sixth candidate; the comparison fails if it appears or if one of the five is
  // absent.
  expect([...topics, 'Waste'].filter((topic) => screen.queryByText(topic))).toEqual(topics);
});

test('keeps what was searched for, until it is removed', async () => {
  const { route, goBack } = await renderScreen('Search', Search, { account: 'reader' });
  // The spaces around the text must be gone in the route's title.
  type(' R&D ');
  fireEvent(field(), 'submitEditing');
  await settled();
  expect(route()).toEqual({ name: 'SearchList', params: { title: 'R&D' } });

  await goBack();
  // The field still holds the search after going back, and the earlier searches show only once it
  // is empty.
  type('');
  await press('Remove R&D');
  expect(screen.getByText('No Recent Searches')).toBeOnTheScreen();
});

/*
 * Checks the flash cards from the list down to a single page. The first test goes from a failed
 * load through both filters to the parameters handed to the details screen, the second steps
 * through two cards by button and key, and the third pins the hour at which a card's day changes.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { FlashcardDetails } from './FlashcardDetails';
import { Flashcards } from './Flashcards';
import { cardDate } from './records';

const LIST = '/backend/flash-cards/enable-list';

test('a visitor narrows the cards down after a failed load, and opens one with its video as the last page', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend, route } = await renderScreen('Flashcards', Flashcards, {
    prepare: ({ misbehave }) => misbehave(LIST, { status: 503 }),
  });
  backend.clear();
  await press('Try again');
  await press('Date: All');
  await press('Last 7 Days');
  fireEvent.changeText(screen.getByLabelText('Search'), 'why');
  await settled();

  await press(/^Paper boats/);
  // The index counts within the narrowed list, which is handed over together with it.
  const { cardIndex, cardList } = route().params as { cardIndex: number; cardList: { attachmentList: object[] }[] };
  expect(cardIndex).toBe(1);
  expect(cardList).toHaveLength(2);
  expect(cardList[1]?.attachmentList.at(-1)).toMatchObject({ attachmentType: 'VIDEO' });
});

test('a step pauses the video, and a card begins on its first page', async () => {
  const picture = { attachmentType: 'IMAGE', attachmentUrl: 'https://files.example/1.jpg' };
  const film = { attachmentType: 'VIDEO', attachmentUrl: 'https://files.example/2.mp4' };
  const cards = [
    { id: 'a', title: 'Boats', attachmentList: [picture, film] },
    { id: 'b', title: 'Moon', attachmentList: [picture] },
  ];
  await renderScreen('FlashcardDetails', FlashcardDetails, { params: { cardIndex: 0, cardList: cards } });
  await press('Next page');
  // Boats has two pages, so the page at index 1 is its last.
  expect(screen.getByRole('button', { name: 'Next page' })).toBeDisabled();
  await press('Play video');

  const pressKey = (name: string, key: string) =>
    fireEvent(screen.getByLabelText(name), 'keyDown', { key, preventDefault: jest.fn() });
  pressKey('Boats', 'ArrowDown');
  // There is no third card.
  pressKey('Moon', 'ArrowDown');
  // Back on Boats the page is 0 again, although it was left on page 1.
  pressKey('Moon', 'ArrowUp');
  expect(screen.getByRole('button', { name: 'Previous page' })).toBeDisabled();
  await press('Next page');
  // Throws if the button reads "Pause video", so this checks that the film did not resume by
  // itself.
  screen.getByRole('button', { name: 'Play video' });
});

test.each([
  ['04:00', '09 Mar, 2026'],
  ['05:05', '10 Mar, 2026'],
])('a card of 10 March, %s, shows %s', (time, day) => {
  // Days begin 5 h 5 min after midnight: 04:00 less that is 22:55 on 9 March, while 05:05 gives
  // exactly 00:00 on the 10th.
  expect(cardDate(new Date(`2026-03-10T${time}`).getTime())).toBe(day);
});

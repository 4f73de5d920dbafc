import { type CardChoice, nothingChosen, tickCard, tickTop, withoutTicks } from './cardChoice';

const ids = ['1', '2', '3', '4', '5', '6', '7'];
const steps: Record<string, (choice: CardChoice) => CardChoice> = {
  ...Object.fromEntries(ids.map((id) => [id, (choice: CardChoice) => tickCard(choice, id)])),
  top: (choice) => tickTop(choice, ids, 5),
  leave: (choice) => withoutTicks(choice, ids),
};

test.each([
  ['top', '1 2 3 4 5'],
  ['6 top', '1 2 3 4 5 6'],
  ['2 6 top top', '6'],
  ['6 6 top', '1 2 3 4 5'],
  ['7 leave', ''],
  ['6 top leave top', '1 2 3 4 5 6'],
])('%s', (presses, expected) => {
  const choice = presses.split(' ').reduce((former, press) => steps[press]?.(former) ?? former, nothingChosen);
  expect([...choice.checked].sort().join(' ')).toBe(expected);
});

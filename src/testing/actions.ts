import { setTimeout as pause } from 'node:timers/promises';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

/** How many requests wait for the backend. One whose answer a test holds back does not count. */
let underWay = 0;

export async function countRequest<Answer>(answer: () => Promise<Answer>) {
  underWay += 1;
  try {
    return await answer();
  } finally {
    underWay -= 1;
  }
}

/** Lets time pass, on the clock of `jest.useFakeTimers()`. */
export async function passTime(milliseconds: number) {
  act(() => jest.advanceTimersByTime(milliseconds));
  await settled();
}

/** Waits until every request has been answered, and what came is drawn. */
export async function settled() {
  // An answer is read and drawn, and the next request sent, within a few turns that let short timers run.
  for (let quietTurns = 0; quietTurns < 5; ) {
    await act(async () => {
      if ('clock' in setTimeout) jest.advanceTimersByTime(0);
      await pause(1);
    });
    quietTurns = underWay > 0 ? 0 : quietTurns + 1;
  }
}

type Role = Parameters<typeof screen.getByRole>[0];

/** Presses what a user finds under its name, and waits for what comes of it. */
export async function press(name: string | RegExp, role: Role = 'button') {
  const target = screen.getByRole(role, { name });
  // A press on anything else would do nothing, and say nothing.
  expect(target).toBeEnabled();
  fireEvent.press(target);
  await settled();
}

/** The phone's back key. */
export const pressBackKey = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

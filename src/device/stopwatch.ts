import { AppState, Platform } from 'react-native';

/** How often the app has left the front: only then can a phone have slept. */
let absences = 0;
AppState.addEventListener('change', (state) => {
  if (state !== 'active') absences++;
});

/**
 * Starts to count. The returned function, which has to be called often, tells the milliseconds since.
 *
 * The date goes on while a phone sleeps, the other clock while somebody sets the date back: the one that is ahead is
 * right. But where the phone cannot have slept, a date that leaps ahead was set, and counts for nothing.
 * A browser does not tell that its computer has slept, so there a leap always counts.
 */
export function startStopwatch(passed = 0) {
  let total = passed;
  let last = { date: Date.now(), time: performance.now(), absences };
  return () => {
    const now = { date: Date.now(), time: performance.now(), absences };
    const mayHaveSlept = Platform.OS === 'web' || now.absences !== last.absences;
    total += Math.max(now.time - last.time, mayHaveSlept ? now.date - last.date : 0);
    last = now;
    return total;
  };
}

import { createSharedList } from '../createSharedList';

/** What is being written or answered now; each entry closes its own. */
const works = new Set<() => void>();

/** Where "Yes" leads; at most one. */
const askedAbout = createSharedList<() => void>();

export const useAskedExit = () => askedAbout.useValue((exits) => exits.at(0));

/** Asks before the user leaves by `exit`. */
export const askToLeave = (exit: () => void) => askedAbout.change(() => [exit]);

export const closeQuestion = () => askedAbout.change(() => []);

/** Has every way out ask first, until the returned function is called. */
export function holdWork(close: () => void) {
  works.add(close);
  return () => {
    works.delete(close);
    // Saved, or out of time: there is nothing left to ask about.
    if (works.size === 0) closeQuestion();
  };
}

/** Goes to another place in the app, which closes what is open. Asks first where that would lose something. */
export function leaveFor(open: () => void) {
  if (works.size === 0) return open();
  askToLeave(() => {
    for (const close of works) close();
    open();
  });
}

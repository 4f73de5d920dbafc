import { createSharedList } from '../createSharedList';

type Work = {
  /** Closes what it is in. */
  close: () => void;
  /** The key of the screen whose way back asks about it, too. */
  screen: string | undefined;
};

/** What is being written or answered now. */
const works = new Set<Work>();

/** Where "Yes" leads; at most one. */
const askedAbout = createSharedList<() => void>();

export const useAskedExit = () => askedAbout.useValue((exits) => exits.at(0));

/** Asks before the user leaves by `exit`. */
export const askToLeave = (exit: () => void) => askedAbout.change(() => [exit]);

export const closeQuestion = () => askedAbout.change(() => []);

/** Has every way out ask first, until the returned function is called. */
export function holdWork(work: Work) {
  works.add(work);
  return () => {
    works.delete(work);
    // Saved, or out of time: there is nothing left to ask about.
    if (works.size === 0) closeQuestion();
  };
}

/** Goes to another place in the app, which closes what is open. Asks first where that would lose something. */
export function leaveFor(open: () => void) {
  if (works.size === 0) return open();
  askToLeave(() => {
    for (const { close } of works) close();
    open();
  });
}

/** Whether leaving a screen would lose something. */
export const holdsWork = (key: string) => [...works].some(({ screen }) => screen === key);

/** Leaves a screen, or a sheet on it, by a way of its own, and asks first where that would lose something. */
export function leaveScreen(key: string, exit: () => void) {
  if (holdsWork(key)) askToLeave(exit);
  else exit();
}

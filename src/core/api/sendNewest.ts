import { sessionStore } from '@/core/session/sessionStore';

/** The newest choice for each control, and the answer that the next has to wait for. */
const newest = new Map<string, { choice: string }>();
const underWay = new Map<string, Promise<unknown>>();

/** What was last chosen with a control, while the service may not know it yet. */
export function choiceUnderWay<Choice>(control: string) {
  const own = newest.get(control);
  return own && (JSON.parse(own.choice) as Choice);
}

/**
 * Sends what a user has chosen with one control, as a switch, so that the last choice wins however slow the answers are:
 * while one is on its way the next waits, and of those that wait only the newest is sent. Gives false for a choice that a
 * newer one has replaced, whether or not that was sent or has failed, and for the same choice made twice, as by a double
 * press.
 */
export async function sendNewest(control: string, choice: unknown, send: () => Promise<unknown>) {
  const session = sessionStore.getSessionNumber();
  const own = { choice: JSON.stringify(choice) };
  if (newest.get(control)?.choice === own.choice) return false;
  newest.set(control, own);
  const isNewest = () => newest.get(control) === own;
  // The next user neither sends it nor hears of it.
  const counts = () => isNewest() && session === sessionStore.getSessionNumber();
  try {
    while (underWay.has(control)) await underWay.get(control);
    if (!counts()) return false;

    const answer = send();
    const settled = answer.then(
      () => {},
      () => {},
    );
    underWay.set(
      control,
      settled.then(() => underWay.delete(control)),
    );
    await answer;
    return counts();
  } catch (problem) {
    if (counts()) throw problem;
    return false;
  } finally {
    if (isNewest()) newest.delete(control);
  }
}

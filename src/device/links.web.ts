/** A browser was always started by an address: its path and query stand for the app's own link of the same. */
export async function getLaunchLink() {
  // The screen beneath gets its place in the browser's history first, so that the back button leads there.
  await new Promise((resolve) => setTimeout(resolve));
  const { pathname, search } = window.location;
  return `zentrovia://${pathname.slice(1)}${search}`;
}

/** The address stays as it was opened: it never shows screens or their parameters. The browser's back button works all the same. */
export const addressBar = {
  getStateFromPath: () => undefined,
  getPathFromState: () => window.location.pathname,
};

/**
 * Makes the router forget every screen but the next, or the back button would bring back those of a user who has left.
 * It finds its screens by a mark in the browser's history, and starts afresh where the mark is missing.
 */
export const forgetHistory = () => window.history.replaceState(null, '');

/** Another link means another page. */
export const onLink = () => () => {};

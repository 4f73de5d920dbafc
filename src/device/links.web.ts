/** A browser was always started by an address: its path and query stand for the app's own link of the same. */
export async function getLaunchLink() {
  // The screen beneath gets its place in the browser's history first, so that the back button leads there.
  await new Promise((resolve) => setTimeout(resolve));
  const { pathname, search } = window.location;
  return `zentrovia://${pathname.slice(1)}${search}`;
}

/**
 * The router would show its screens in the address, and tell the entries of the browser's history apart by it alone.
 * The app keeps both itself: see `history.web.ts`.
 */
export const routerFollowsLinks = false;

/** Another link means another page. */
export const onLink = () => () => {};

/** A browser was always started by an address: its path stands for the app's own link of that path. */
export const getLaunchLink = async () => `zentrovia://${window.location.pathname.slice(1)}`;

/** The address stays as it was opened: it never shows screens or their parameters. The browser's back button works all the same. */
export const addressBar = {
  getStateFromPath: () => undefined,
  getPathFromState: () => window.location.pathname,
};

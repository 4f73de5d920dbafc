import { showSnackbar } from './snackbar';

/** Loads again what a change shows in. */
export type Reload = () => Promise<{ isError: boolean }>;

/** After a change that the backend has taken. Where it cannot be read back, the page as it was would tell that nothing was done. */
export async function showStored(reload: Reload) {
  const { isError } = await reload();
  if (isError)
    showSnackbar('It is done, but this page could not be brought up to date.', { isFailure: true, duration: 5000 });
}

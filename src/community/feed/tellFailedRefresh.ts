import { showSnackbar } from '@/ui/snackbar';

/** What is known stays on show, so that a failure to read it anew would not be seen. */
export async function tellFailedRefresh(reload: Promise<{ isError: boolean; data: unknown }>, what = 'posts') {
  const { isError, data } = await reload;
  if (isError && data) showSnackbar(`New ${what} could not be loaded.`, { isFailure: true });
}

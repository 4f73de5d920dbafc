import { showSnackbar } from '@/ui/snackbar';

/** Posts that are known stay on show, so that a failure to read them anew would not be seen. */
export async function refreshed(reload: Promise<{ isError: boolean; data: unknown }>) {
  const { isError, data } = await reload;
  if (isError && data) showSnackbar('New posts could not be loaded.', { isFailure: true });
}

import { shareAddress } from '@/device/share';
import { showSnackbar } from './snackbar';

/** Offers a link to the device's other apps, and tells what the user cannot see by itself. */
export async function shareLink(address: string) {
  const outcome = await shareAddress(address);
  if (outcome === 'copied') showSnackbar('Link copied');
  if (outcome === 'failed') showSnackbar('The link could not be shared.', { isFailure: true });
}

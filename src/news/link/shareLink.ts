/*
 * Shares an address through the device and reports a copied or failed outcome in a snackbar;
 * another outcome passes silently.
 */
import { shareAddress } from '@/device/share';
import { showSnackbar } from '@/ui/snackbar';

export async function shareLink(address: string) {
  const outcome = await shareAddress(address);
  if (outcome === 'copied') showSnackbar('Link copied');
  if (outcome === 'failed') showSnackbar('The link could not be shared.', { isFailure: true });
}

import { describeFailure } from '@/core/api/describeFailure';
import { downloadFile } from '@/device/downloadFile';
import { showSnackbar } from '../snackbar';

/** Downloads a file for the user, opens it, and says so when that was not possible. */
export async function saveFile(address: string, name: string) {
  try {
    const outcome = await downloadFile(address, name);
    if (outcome === 'saved') showSnackbar('The file is among your downloads.');
  } catch (problem) {
    console.warn('File not downloaded:', describeFailure(problem));
    showSnackbar('The file could not be downloaded. Please try again.', { isFailure: true });
  }
}

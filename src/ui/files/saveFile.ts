import { describeFailure } from '@/core/api/describeFailure';
import { withAccessToken } from '@/core/api/withAccessToken';
import { downloadFile } from '@/device/downloadFile';
import { showSnackbar } from '../snackbar';

type SaveOptions = {
  /** For files that the backend makes for who is signed in. */
  asUser?: boolean;
};

/**
 * Downloads a file for the user, opens it, and says so when that was not possible.
 * Gives what became of it, for whoever goes on from there.
 */
export async function saveFile(address: string, name: string, { asUser = false }: SaveOptions = {}) {
  try {
    const outcome = await (asUser
      ? withAccessToken(address, (headers) => downloadFile(address, name, headers))
      : downloadFile(address, name));
    if (outcome === 'saved') showSnackbar('The file is among your downloads.');
    return outcome;
  } catch (problem) {
    console.warn('File not downloaded:', describeFailure(problem));
    showSnackbar('The file could not be downloaded. Please try again.', { isFailure: true });
    return 'failed';
  }
}

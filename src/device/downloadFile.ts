import { Paths, File as StoredFile } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import { safeName } from './fileName';
import { fileType } from './fileType';

const OPEN = 'android.intent.action.VIEW';
/** Android: the app that opens the file may read it. */
const MAY_READ = 1;

/**
 * Downloads a file and opens it. On Android it lies among the device's downloads then; "saved" is the answer when
 * no app there can open it. Throws when there is no file, as for an address that answers with an error.
 */
export async function downloadFile(
  address: string,
  name: string,
  headers?: Record<string, string>,
): Promise<'opened' | 'saved'> {
  const target = new StoredFile(Paths.cache, safeName(name));
  const file = await StoredFile.downloadFileAsync(address, target, { headers, idempotent: true });
  const type = fileType(target.name, null);

  // Before Android 10, that folder asks for a permission to all files; there, as on iOS, the user chooses the place.
  if (Platform.OS !== 'android' || Platform.Version < 29) {
    await shareAsync(file.uri, { mimeType: type });
    return 'opened';
  }
  await BlobUtil.MediaCollection.copyToMediaStore(
    { name: target.name, parentFolder: '', mimeType: type },
    'Download',
    decodeURIComponent(file.uri),
  );
  try {
    await startActivityAsync(OPEN, { data: file.contentUri, flags: MAY_READ, type });
    return 'opened';
  } catch {
    return 'saved';
  }
}

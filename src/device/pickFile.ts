import { getDocumentAsync } from 'expo-document-picker';
import { File as StoredFile } from 'expo-file-system';
import {
  launchImageLibraryAsync,
  type MediaType,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { Platform } from 'react-native';
import { fileType } from './fileType';

/** A file that the user chose, before anything was done with it. */
export type PickedFile = {
  /** Where it can be shown from. */
  uri: string;
  name: string;
  /** As "image/png". */
  type: string;
  /** In bytes. */
  size: number;
  /** The file itself, in a browser. */
  file?: File;
};

type Choice = { uri: string; name?: string | null; type?: string | null };

function describe({ uri, name, type }: Choice): PickedFile {
  const fullName = name || uri.replace(/.*\//s, '');
  return { uri, name: fullName, type: fileType(fullName, type), size: new StoredFile(uri).size };
}

/** iOS shows no dialog while its picker is still sliding away, and most callers go on with one. */
const pickerClosed = () => new Promise((resolve) => setTimeout(resolve, Platform.OS === 'ios' ? 600 : 0));

async function pickMedia(kind: MediaType, limit: number) {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: kind,
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
    // An iPhone's own formats cannot be shown everywhere.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  await pickerClosed();
  return (assets ?? []).map(({ uri, fileName, mimeType }) => describe({ uri, name: fileName, type: mimeType }));
}

/** Lets the user choose pictures; none when the choice was cancelled. Browsers and older phones let more than `limit` through. */
export const pickPictures = ({ limit }: { limit: number }) => pickMedia('images', limit);

/** Lets the user choose a video; null when the choice was cancelled. */
export async function pickVideo() {
  const [video] = await pickMedia('videos', 1);
  return video ?? null;
}

/** Lets the user choose a file of one of the types, as "application/pdf"; null when the choice was cancelled. */
export async function pickDocument(types: string[]) {
  const { assets } = await getDocumentAsync({ type: types });
  await pickerClosed();
  const chosen = assets?.at(0);
  return chosen ? describe({ uri: chosen.uri, name: chosen.name, type: chosen.mimeType }) : null;
}

import { describeFailure } from '@/core/api/describeFailure';
import { uploadFile } from '@/core/api/uploadFile';
import { type PickedFile, pickDocument, pickPictures } from '@/device/pickFile';
import { isLargerThan, PHOTO_MEGABYTES, PHOTO_TOO_LARGE } from '@/ui/files/fileRules';
import { showSnackbar } from '@/ui/snackbar';
import { useTask } from '@/ui/useTask';
import type { StoredFile } from '../values';
import { attachmentTypeOf } from './attachmentType';

type AttachmentRules = {
  /** Whose upload it is. */
  userId: string;
  /** A file was chosen; before it is uploaded. */
  onPicked?: () => void;
  onStored: (file: StoredFile) => void;
};

const DOCUMENTS = [
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/pdf',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'text/csv',
];

const tell = (reason: string) => showSnackbar(reason, { isFailure: true });
const NOT_UPLOADED = 'The file could not be uploaded. Please try again.';

/** Lets the user choose a file, and uploads it at once; `OverlayLoader` has to cover the form while it is `busy`. */
export function useAttachment({ userId, onPicked, onStored }: AttachmentRules) {
  const { busy, run } = useTask(() => tell(NOT_UPLOADED));

  async function pick(choose: () => Promise<PickedFile | null | undefined>) {
    try {
      const file = await choose();
      if (!file) return;
      onPicked?.();
      if (isLargerThan(PHOTO_MEGABYTES, file)) return tell(PHOTO_TOO_LARGE);
      const attachmentType = attachmentTypeOf(file.type);
      // In the task itself: it is kept, too, when another screen has come over the form.
      await run(async () => onStored({ ...(await uploadFile(file, { attachmentType, userId })), attachmentType }));
    } catch (problem) {
      console.warn('No file could be picked:', describeFailure(problem));
      tell('The file could not be opened. Please try another one.');
    }
  }

  return {
    busy,
    pickImage: () => pick(async () => (await pickPictures({ limit: 1 }))[0]),
    pickDocument: () => pick(() => pickDocument(DOCUMENTS)),
  };
}

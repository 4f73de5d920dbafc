import { useCallback, useEffect, useRef, useState } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { uploadFile } from '@/core/api/uploadFile';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import type { Attachment } from '@/core/records/attachments';
import { type PickedFile, pickPictures } from '@/device/pickFile';
import { isLargerThan, PHOTO_MEGABYTES, PHOTO_TOO_LARGE } from './fileRules';

type PhotoUploadRules = {
  /** Whose `id` the upload is sent with. */
  userId: string | undefined;
  onStart?: () => void;
  onStored: (photo: Required<Attachment>) => void;
  /** `reason` is for the user. */
  onFailure: (reason: string) => void;
  /** What is said of a photo that is too large. */
  tooLarge?: string;
};

export type PhotoUpload = ReturnType<typeof usePhotoUpload>;

const NOT_UPLOADED = 'Your photo could not be uploaded. Please try again.';

/** Picks a photo, has it cropped in `PhotoCrop`, and uploads it. What comes after its owner has gone is dropped. */
export function usePhotoUpload({
  userId = '',
  onStart,
  onStored,
  onFailure,
  tooLarge = PHOTO_TOO_LARGE,
}: PhotoUploadRules) {
  const [picked, setPicked] = useState<PickedFile | null>(null);
  const [progress, setProgress] = useState<number | null>(null);
  const running = useRef<AbortController>(undefined);

  /** Gives the upload up: the former photo stays. */
  const cancel = useCallback(() => {
    running.current?.abort();
    running.current = undefined;
    setProgress(null);
  }, []);
  useEffect(() => cancel, [cancel]);

  async function pick() {
    try {
      const [picture] = await pickPictures({ limit: 1 });
      if (picture) setPicked(picture);
    } catch (problem) {
      console.warn('No picture could be picked:', describeFailure(problem));
      onFailure(SOMETHING_WENT_WRONG);
    }
  }

  async function upload(cropped: PickedFile) {
    setPicked(null);
    if (isLargerThan(PHOTO_MEGABYTES, cropped)) return onFailure(tooLarge);
    onStart?.();
    const transfer = new AbortController();
    const { signal } = transfer;
    running.current = transfer;
    setProgress(0);
    // The last figures may come when all is over.
    const onProgress = (share: number) => running.current === transfer && setProgress(share);
    try {
      const stored = await uploadFile(cropped, { attachmentType: 'IMAGE', userId }, { onProgress, signal });
      if (!signal.aborted) onStored(stored);
    } catch {
      if (!signal.aborted) onFailure(NOT_UPLOADED);
    } finally {
      if (!signal.aborted) cancel();
    }
  }

  return {
    uploading: progress !== null,
    /** Of the upload, from 0 to 1. */
    progress: progress ?? 0,
    pick,
    cancel,
    // The rest is for `PhotoCrop`.
    picked,
    upload,
    fail(reason: string) {
      setPicked(null);
      onFailure(reason);
    },
    dropPicked: () => setPicked(null),
  };
}

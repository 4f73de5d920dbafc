import { useCallback, useEffect, useRef, useState } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { uploadFile } from '@/core/api/uploadFile';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import type { Attachment } from '@/core/store/records';
import { type PickedFile, pickPictures } from '@/device/pickFile';
import { isLargerThan, PHOTO_MEGABYTES, PHOTO_TOO_LARGE } from './fileRules';

/*
 * The photo of a profile page. It is picked, cropped and uploaded at once; to save it is for the page.
 *
 *   const profilePhoto = useProfilePhoto({ userId, onChange: () => setModified(true) });
 *   profilePhoto.setPhoto(record.attachment);   // when the record has loaded
 *   <ProfilePhoto controller={profilePhoto} locked={switched} />
 *
 * The page sends `photo?.id`, and keeps its "Update" waiting while `uploading`.
 */

type ProfilePhotoOptions = {
  /** Whose `id` the upload is sent with. */
  userId: string | undefined;
  /** The form is modified: an upload has begun, or the photo was removed. */
  onChange: () => void;
};

export type ProfilePhotoController = ReturnType<typeof useProfilePhoto>;

const NOT_UPLOADED = 'Your photo could not be uploaded. Please try again.';

export function useProfilePhoto({ userId = '', onChange }: ProfilePhotoOptions) {
  const [photo, keepPhoto] = useState<Attachment | null>(null);
  const [picked, setPicked] = useState<PickedFile | null>(null);
  const [progress, setProgress] = useState<number | null>(null);
  const [error, setError] = useState('');
  const running = useRef<AbortController>(undefined);

  /** Takes what the record has. It stays the same function. */
  const setPhoto = useCallback((attachment: Attachment | null | undefined) => {
    keepPhoto(attachment ?? null);
  }, []);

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
      setError(SOMETHING_WENT_WRONG);
    }
  }

  async function upload(cropped: PickedFile) {
    setPicked(null);
    if (isLargerThan(PHOTO_MEGABYTES, cropped)) return setError(PHOTO_TOO_LARGE);
    onChange();
    const transfer = new AbortController();
    const { signal } = transfer;
    running.current = transfer;
    setProgress(0);
    // The last figures may come when all is over.
    const onProgress = (share: number) => running.current === transfer && setProgress(share);
    try {
      const stored = await uploadFile(cropped, { attachmentType: 'IMAGE', userId }, { onProgress, signal });
      if (!signal.aborted) keepPhoto(stored);
    } catch {
      if (!signal.aborted) setError(NOT_UPLOADED);
    } finally {
      if (!signal.aborted) cancel();
    }
  }

  function remove() {
    keepPhoto(null);
    onChange();
  }

  return {
    photo,
    setPhoto,
    uploading: progress !== null,
    /** Of the upload, from 0 to 1. */
    progress: progress ?? 0,
    pick,
    remove,
    cancel,
    // The rest is for `ProfilePhoto`, which shows the crop dialog and the message.
    picked,
    upload,
    dropPicked: () => setPicked(null),
    error,
    setError,
  };
}

import { useCallback, useState } from 'react';
import { isSame } from '@/core/isSame';
import type { Attachment } from '@/core/records/attachments';
import { usePhotoUpload } from './usePhotoUpload';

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

export function useProfilePhoto({ userId, onChange }: ProfilePhotoOptions) {
  const [photo, keepPhoto] = useState<Attachment | null>(null);
  const [stored, keepStored] = useState<Attachment | null>(null);
  const [error, setError] = useState('');
  const upload = usePhotoUpload({ userId, onStart: onChange, onStored: keepPhoto, onFailure: setError });

  /** Takes what the record has. It stays the same function. */
  const setPhoto = useCallback((attachment: Attachment | null | undefined) => {
    keepPhoto(attachment ?? null);
    keepStored(attachment ?? null);
  }, []);

  function remove() {
    keepPhoto(null);
    onChange();
  }

  return {
    ...upload,
    photo,
    /** It is another than the record has. */
    isChanged: upload.uploading || !isSame(stored, photo),
    setPhoto,
    remove,
    error,
    setError,
  };
}

import { useState } from 'react';
import { type PickedFile, pickPictures } from '@/device/pickFile';
import { showFailure } from '@/ui/snackbar';
import { useTask } from '@/ui/useTask';
import { uploadPhoto } from './uploadPhoto';

export type PhotoChange = ReturnType<typeof usePhotoChange>;

/** A photo picked, cropped and uploaded; to save its address is for the form. */
export function usePhotoChange(onUploaded: (address: string) => void) {
  const [picked, setPicked] = useState<PickedFile | null>(null);
  const choice = useTask();
  const transfer = useTask();

  return {
    picked,
    drop: () => setPicked(null),
    pick: () =>
      choice.run(
        () => pickPictures({ limit: 1 }),
        ([picture]) => setPicked(picture ?? null),
      ),
    uploading: transfer.busy,
    upload(cropped: PickedFile) {
      setPicked(null);
      transfer.run(() => uploadPhoto(cropped), onUploaded);
    },
    onFailure(reason: string) {
      setPicked(null);
      showFailure(reason);
    },
  };
}

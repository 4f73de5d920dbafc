import { usePhotoUpload } from '@/ui/files/usePhotoUpload';
import { useExpiring } from '@/ui/useExpiring';

export type PhotoFieldState = ReturnType<typeof usePhotoField>;

const PROBLEM_TIME = 3000;

/** For `PhotoField`. The form waits while it is `uploading`. */
export function usePhotoField(userId: string, onStored: (address: string) => void) {
  const [problem, setProblem] = useExpiring('', PROBLEM_TIME);
  const upload = usePhotoUpload({
    userId,
    onStored: ({ attachmentUrl }) => onStored(attachmentUrl),
    onFailure: setProblem,
    tooLarge: 'Upload image size is lower than 2 MB',
  });
  return { ...upload, problem };
}

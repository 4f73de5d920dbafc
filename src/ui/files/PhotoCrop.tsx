import { CropDialog } from './CropDialog';
import type { PhotoUpload } from './usePhotoUpload';

type PhotoCropProps = { upload: Pick<PhotoUpload, 'picked' | 'upload' | 'dropPicked' | 'fail'> };

/** Opens once a photo was picked; what is cropped is uploaded. */
export const PhotoCrop = ({ upload }: PhotoCropProps) =>
  upload.picked && (
    <CropDialog picture={upload.picked} onCrop={upload.upload} onCancel={upload.dropPicked} onFailure={upload.fail} />
  );

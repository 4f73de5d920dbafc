import { browserFile } from './browserFile';
import { cropFormat, JPEG_QUALITY } from './cropFormat';
import type { cropPicture as cropOnPhone } from './cropPicture';

export const cropPicture: typeof cropOnPhone = async (picture, area, size) => {
  const { type, name } = cropFormat(picture);
  // An image element stands upright, whichever way the camera was held.
  const whole = new Image();
  whole.src = picture.uri;
  await whole.decode();
  const { naturalWidth, naturalHeight } = whole;

  const canvas = Object.assign(document.createElement('canvas'), size);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('No canvas to draw on');
  context.imageSmoothingQuality = 'high';
  context.drawImage(
    whole,
    area.left * naturalWidth,
    area.top * naturalHeight,
    area.width * naturalWidth,
    area.height * naturalHeight,
    0,
    0,
    size.width,
    size.height,
  );
  const cut = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, JPEG_QUALITY));
  if (!cut) throw new Error('The picture cannot be kept');
  return browserFile(new File([cut], name, { type }));
};

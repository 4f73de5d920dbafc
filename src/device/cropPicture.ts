import { File as StoredFile } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { cropFormat, JPEG_QUALITY } from './cropFormat';
import type { PickedFile } from './pickFile';

/** A part of a picture as it is seen, upright. All four are shares of the whole picture, from 0 to 1. */
export type PictureArea = { left: number; top: number; width: number; height: number };
export type PictureSize = { width: number; height: number };

/** Cuts the area out of a picture and draws it at the given size, in pixels. Throws when the picture cannot be read. */
export async function cropPicture(picture: PickedFile, area: PictureArea, size: PictureSize): Promise<PickedFile> {
  const { format, type, name } = cropFormat(picture);
  const whole = await ImageManipulator.manipulate(picture.uri).renderAsync();
  const cut = await ImageManipulator.manipulate(whole)
    .crop({
      originX: Math.floor(area.left * whole.width),
      originY: Math.floor(area.top * whole.height),
      width: Math.max(1, Math.floor(area.width * whole.width)),
      height: Math.max(1, Math.floor(area.height * whole.height)),
    })
    .resize(size)
    .renderAsync();
  const { uri } = await cut.saveAsync({
    format: format === 'jpeg' ? SaveFormat.JPEG : SaveFormat.PNG,
    compress: JPEG_QUALITY,
  });
  return { uri, name, type, size: new StoredFile(uri).size };
}

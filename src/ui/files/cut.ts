import type { PictureArea } from '@/device/cropPicture';

/** What a crop frame shows of a picture: how far it is enlarged, and which point of it lies in the middle, as shares. */
export type Cut = { zoom: number; x: number; y: number };

export const wholeCut: Cut = { zoom: 1, x: 0.5, y: 0.5 };

export const MAX_ZOOM = 4;

const within = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

/** The visible part of the picture, which always fills the frame. Both ratios are width to height. */
export function areaOf({ zoom, x, y }: Cut, pictureRatio: number, frameRatio: number): PictureArea {
  const width = Math.min(1, frameRatio / pictureRatio) / zoom;
  const height = Math.min(1, pictureRatio / frameRatio) / zoom;
  return { left: within(x - width / 2, 0, 1 - width), top: within(y - height / 2, 0, 1 - height), width, height };
}

/** The picture is dragged, by shares of the frame, and enlarged by a factor. */
export type CutChange = { right?: number; down?: number; factor?: number };

/** The next cut, which stops at the picture's edges. */
export function changeCut(
  cut: Cut,
  { right = 0, down = 0, factor = 1 }: CutChange,
  pictureRatio: number,
  frameRatio: number,
): Cut {
  const { width, height } = areaOf(cut, pictureRatio, frameRatio);
  const zoom = within(cut.zoom * factor, 1, MAX_ZOOM);
  const area = areaOf({ zoom, x: cut.x - right * width, y: cut.y - down * height }, pictureRatio, frameRatio);
  return { zoom, x: area.left + area.width / 2, y: area.top + area.height / 2 };
}

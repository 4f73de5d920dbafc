import type { PickedFile } from './pickFile';

/** How a cut picture is kept. A photo becomes a JPEG; whatever may be transparent a PNG, since JPEG would turn that black. */
export function cropFormat({ name, type }: PickedFile) {
  const format = /jpe?g|hei[cf]/.test(type) ? 'jpeg' : 'png';
  const stem = name.replace(/\.\w+$/, '');
  return { format, type: `image/${format}`, name: `${stem}.${format === 'jpeg' ? 'jpg' : 'png'}` } as const;
}

export const JPEG_QUALITY = 0.9;

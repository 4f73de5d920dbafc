import type { PickedFile } from '@/device/pickFile';

const MEGABYTE = 1024 * 1024;

/** A file of exactly the size still fits. */
export const isLargerThan = (megabytes: number, { size }: PickedFile) => size > megabytes * MEGABYTE;

export const PHOTO_MEGABYTES = 2;
export const PHOTO_TOO_LARGE = `Please upload file less than or equal to ${PHOTO_MEGABYTES} MB`;

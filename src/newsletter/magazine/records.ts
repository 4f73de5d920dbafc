import { listIn, readList, readPlainList, readTexts } from '@/core/api/contents';

/** An issue of a school's magazine. */
export type Magazine = {
  createTime?: number | string;
  /** Who put it together. */
  userName?: string;
  /** The address of its file. */
  s3url?: string;
};

/** Who puts together the magazine of some classes. */
export type MagazineConfig = {
  id: string;
  userId?: string;
  userName?: string;
  studentClass: string[];
  magazineConfigStatus?: 'ACTIVE' | 'INACTIVE';
};

/** Some are empty: they keep their place. */
export const readMagazines = (contents: unknown) => readPlainList<Magazine>(contents, () => true);

export const readMagazineConfigs = (contents: unknown) =>
  readList<MagazineConfig>(contents, ({ id }) => id, ['studentClass']).map((config) => ({
    ...config,
    studentClass: readTexts(listIn(config.studentClass)),
  }));

import { ask, askForAny } from '@/core/api/ask';
import { contentOf } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { PAGE_SIZE, pageOf } from '@/core/api/pageOf';
import { readPosts } from '@/core/records/posts';
import { readMagazineConfigs, readMagazines } from './records';

export const getSchoolMagazineSummary = askForAny(
  (instituteId: string | null | undefined) => ({ url: Apis.GetSchoolMagazineSummary(instituteId) }),
  readMagazines,
);

export const getSchoolMagzineList = askForAny(
  (instituteId: string | null | undefined, page: number) => ({
    url: Apis.GetSchoolMagzineList({ instituteId, page, size: PAGE_SIZE }),
  }),
  (contents) => pageOf(contentOf(contents), readMagazineConfigs),
);

export const updateMagzineStatus = ask((config: { id: string; status: 'ACTIVE' | 'INACTIVE' }) => ({
  method: 'PUT',
  url: Apis.UpdateMagzineStatusChange,
  body: config,
}));

type NewConfig = { instituteId: string | null | undefined; userId: string; studentClass: readonly string[] };

export const createSchoolMagzine = ask((config: NewConfig) => ({
  method: 'POST',
  url: Apis.CreateSchoolMagzine,
  success: 200,
  body: config,
}));

type SavedRequest = {
  instituteId: string | null | undefined;
  userId: string | undefined;
  /** An empty text for all classes. */
  studentClass: string;
};

/** The posts that a school has collected for its next magazine. */
export const getSaveMagzineDataList = askForAny(
  (request: SavedRequest) => ({
    url: Apis.GetSavedMagazineList({ ...request, page: 0, size: 200, additionalDataRequired: false }),
    credentials: true,
  }),
  (contents) => readPosts(contentOf(contents)),
);

import { ask, askForAny, askToDelete } from '@/core/api/ask';
import { listIn, readList, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';

/** The news that one class gets. */
export type ClassCategorySet = { studentClass: string; categoryTypeList: string[] };

type SetRequest = ClassCategorySet & { instituteId: string };

/** The categories that a school can choose from. */
export const getEnableConfigCategory = ask(() => ({ url: Apis.GetEnableConfigCategory, credentials: true }), readTexts);

export const getAllClassCategory = askForAny(
  (instituteId: string) => ({ url: Apis.GetAllClassCategory(instituteId), credentials: true }),
  (contents) =>
    readList<ClassCategorySet>(contents, ({ studentClass }) => studentClass, ['categoryTypeList']).map(
      ({ studentClass, categoryTypeList }) => ({ studentClass, categoryTypeList: readTexts(listIn(categoryTypeList)) }),
    ),
);

export const postInstitudeCategory = ask((request: SetRequest) => ({
  method: 'POST',
  url: Apis.PostInstitudeCategory,
  success: 201,
  body: request,
  credentials: true,
}));

export const updateInstitudeCategory = ask((request: SetRequest) => ({
  method: 'PUT',
  url: Apis.UpdateInstitudeCategory,
  success: 201,
  body: request,
  credentials: true,
}));

export const deleteInstitudeCategory = askToDelete((instituteId: string, studentClass: string) => ({
  method: 'DELETE',
  url: Apis.DeleteInstitudeCategory(instituteId, studentClass),
  success: 202,
  credentials: true,
}));

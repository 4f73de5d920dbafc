import { ask } from '@/core/api/ask';
import { readPlainList, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';

// Regions go by their names.

export const getCountries = ask(() => ({ url: Apis.GetCountryData }), readTexts);
export const getStates = ask((country: string) => ({ url: Apis.GetStatesData(country) }), readTexts);
export const getCities = ask((state: string) => ({ url: Apis.GetCitiesData(state) }), readTexts);

export type EducationBoard = { id: string; shortName: string };

export const callGetBoards = ask(
  () => ({ url: Apis.GetBoardsData }),
  (contents) => readPlainList<EducationBoard>(contents, ({ id, shortName }) => id && shortName),
);

import { getStudentInstituteList } from '@/auth/api';
import { studentClassLevel } from '@/core/text/classes';
import { getCountries } from '@/ui/regions/api';
import { getEnableClassList } from './api';

export type FilterType = 'studentClass' | 'institute' | 'country';

/** Narrows a list to what comes from some classes, schools or countries; without values, to those of any. */
export type FeedFilter = { type: FilterType; values: readonly string[] };

type FilterKind = {
  /** Its entry in the menu. */
  name: string;
  title: string;
  /** Without it there is no search. */
  searchPlaceholder?: string;
  load: () => Promise<{ value: string; label: string }[]>;
};

export const filterKinds: Record<FilterType, FilterKind> = {
  studentClass: {
    name: 'Class',
    title: 'Select Classes',
    load: async () => (await getEnableClassList()).map(({ name }) => ({ value: name, label: studentClassLevel(name) })),
  },
  institute: {
    name: 'School',
    title: 'Select Schools',
    searchPlaceholder: 'Search schools...',
    load: async () =>
      (await getStudentInstituteList()).map(({ id, name, city }) => ({
        value: id,
        label: city ? `${name} (${city})` : name,
      })),
  },
  country: {
    name: 'Country',
    title: 'Select Country',
    searchPlaceholder: 'Search countries...',
    load: async () => (await getCountries()).map((name) => ({ value: name, label: name })),
  },
};

import { getStudentInstituteList } from '@/auth/api';
import { studentClassLevel } from '@/core/text/classes';
import { getEnableClassList } from './api';

type FilterType = 'studentClass' | 'institute';

/** Narrows a feed to the posts of some classes or schools; without values, to those of any. */
export type FeedFilter = { type: FilterType; values: readonly string[] };

type FilterKind = {
  title: string;
  /** Without it there is no search. */
  searchPlaceholder?: string;
  load: () => Promise<{ value: string; label: string }[]>;
};

export const filterKinds: Record<FilterType, FilterKind> = {
  studentClass: {
    title: 'Select Classes',
    load: async () => (await getEnableClassList()).map(({ name }) => ({ value: name, label: studentClassLevel(name) })),
  },
  institute: {
    title: 'Select Schools',
    searchPlaceholder: 'Search schools...',
    load: async () =>
      (await getStudentInstituteList()).map(({ id, name, city }) => ({
        value: id,
        label: city ? `${name} (${city})` : name,
      })),
  },
};

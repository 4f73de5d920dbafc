import { useLoad } from '@/core/api/useLoad';
import { getCaricullamList } from './api';

/** What a school teaches in which class. An empty id is none. */
export const useCurriculumEntries = (instituteId: string) =>
  useLoad(['curriculum', instituteId], () => getCaricullamList(instituteId), { enabled: instituteId !== '' });

import { type LoadOptions, useLoad } from '@/core/api/useLoad';
import { getChapterListBySubject } from './api';

/** What the board lists for a subject of one class. */
export const useBoardChapters = (ofSubject: Parameters<typeof getChapterListBySubject>[0], options?: LoadOptions) =>
  useLoad(['board chapters', ofSubject], () => getChapterListBySubject(ofSubject), options);

import { useLoad } from '@/core/api/useLoad';
import { getTopicList } from '../api';

/** The topics that the school has chosen for a subject of one class. */
export const useSavedTopics = (curriculumId: string, subjectId: string) =>
  useLoad(['topics', curriculumId, subjectId], () => getTopicList({ subjectId, curriculumId }));

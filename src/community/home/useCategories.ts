import { useLoad } from '@/core/api/useLoad';
import { getCommunityCategories } from './api';

type CategoryReader = {
  /** Null for the communities of every institute. */
  instituteId: string | null | undefined;
  requestingUserId: string | undefined;
};

/** The communities as a reader finds them, by what they hold; nothing while it is not known who reads. */
export const useCategories = (
  reader: CategoryReader | undefined,
  holding: 'posts' | 'library' | 'forums' | 'projects' = 'posts',
) =>
  useLoad(
    ['communities', holding, reader],
    () =>
      getCommunityCategories({
        instituteId: reader?.instituteId,
        requestingUserId: reader?.requestingUserId,
        communityLibrary: holding === 'library',
        forumView: holding === 'forums',
        projectView: holding === 'projects',
      }),
    { enabled: reader !== undefined },
  );

import { useLoad } from '@/core/api/useLoad';
import { getCommunityCategories } from './api';

type Reader = {
  /** Null for the communities of every institute. */
  instituteId: string | null | undefined;
  requestingUserId: string | undefined;
};

/** The communities as a reader finds them; nothing while it is not known who reads. */
export const useCategories = (reader: Reader | undefined) =>
  useLoad(
    ['communities', reader],
    () =>
      getCommunityCategories({
        instituteId: reader?.instituteId,
        requestingUserId: reader?.requestingUserId,
        communityLibrary: false,
        forumView: false,
        projectView: false,
      }),
    { enabled: reader !== undefined },
  );

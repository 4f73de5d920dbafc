import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { actingInstituteId } from '@/core/session';
import { savedPostsReaderId } from '@/core/session/newsletterIds';
import type { Session } from '@/core/session/readers';
import { getSaveMagzineDataList } from './api';

/** The posts for the next magazine, of one class or of all. */
export function useSavedPosts(session: Session | undefined) {
  const [studentClass, setStudentClass] = useState('');
  const reader = session && {
    instituteId: actingInstituteId(session),
    userId: savedPostsReaderId(session),
  };
  const { data, failed, reload } = useLoad(
    ['saved magazine posts', reader, studentClass],
    () => getSaveMagzineDataList({ instituteId: reader?.instituteId, userId: reader?.userId, studentClass }),
    { enabled: Boolean(reader?.userId) },
  );

  return {
    posts: reader && !reader.userId ? [] : data,
    failed,
    reload,
    studentClass,
    setStudentClass,
  };
}

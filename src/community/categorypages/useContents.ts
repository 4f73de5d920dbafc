import { useLoad } from '@/core/api/useLoad';
import { readerId, type Session } from '@/core/session';
import { type ContentsRequest, loadContents } from './contents';

/** What the open tab shows. */
export const useContents = (session: Session | undefined, request: ContentsRequest) =>
  useLoad(['community contents', request, session && readerId(session.user)], () => loadContents(request, session), {
    enabled: session !== undefined,
  });

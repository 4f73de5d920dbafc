import type { Query } from '@tanstack/react-query';
import { queryClient } from '@/core/api/queryClient';
import { keepPage } from '@/device/keepPage';

// The client forgets data that no screen loads after some minutes, even while somebody is writing.
queryClient.setQueryDefaults(['draft'], { gcTime: Number.POSITIVE_INFINITY });

export const isDraft = ({ queryKey }: Pick<Query, 'queryKey'>) => queryKey[0] === 'draft';

/** Lets go of the browser's page, by what is kept for: a reload would lose it. */
const releases = new Map<Query, () => void>();

queryClient.getQueryCache().subscribe(({ type, query }) => {
  if (!isDraft(query)) return;
  if (type === 'added') releases.set(query, keepPage());
  if (type !== 'removed') return;
  releases.get(query)?.();
  releases.delete(query);
});

/** What has been written at some place and not been sent. It outlasts its screen or sheet, and ends with the session. */
export const drafts = {
  read: <Draft>(place: string) => queryClient.getQueryData<Draft>(['draft', place]),
  keep: <Draft>(place: string, draft: Draft) => void queryClient.setQueryData(['draft', place], draft),
  forget: (place: string) => queryClient.removeQueries({ queryKey: ['draft', place] }),
  subscribe: (listener: () => void) => queryClient.getQueryCache().subscribe(listener),
};

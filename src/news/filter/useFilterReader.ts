/*
 * Finds the reader whose filter is to be edited, from two sources: the session and a user event.
 * The first event that carries data wins over the session and ends the subscription; events
 * without data are passed over.
 */
import { useEffect, useState } from 'react';
import { userDataCommunicator } from '@/core/events';
import { newsReader, type UserDetails } from '@/core/session';
import { useSession } from '@/core/session/useSession';

/** Whose filter is set: null for visitors, nothing until it is known. */
export function useFilterReader() {
  const session = useSession();
  const [announced, setAnnounced] = useState<UserDetails>();

  useEffect(() => {
    const subscription = userDataCommunicator.addListener('user', ({ data }) => {
      if (!data) return;
      setAnnounced(data);
      subscription.remove();
    });
    return () => subscription.remove();
  }, []);

  return announced ?? (session && newsReader(session));
}

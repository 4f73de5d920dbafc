import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { hasFields } from '@/core/session';
import { keepOwnRecord } from '@/core/session/keepOwnRecord';
import { getInstituteDataByCustomUrl } from '@/core/session/profiles';
import { useSession } from '@/core/session/useSession';
import { useAppDispatch } from '@/core/store';
import { fetchAdmins } from '@/institute/fetchAdmins';
import { useOwnProfile } from '../useOwnProfile';
import type { InstituteProfile } from './rules';

/** The school's profile, and whether somebody else's account shows it. */
export function useInstitudeProfile() {
  const dispatch = useAppDispatch();
  const session = useSession();
  const own = useOwnProfile<InstituteProfile>(({ customUrl, userId }) =>
    getInstituteDataByCustomUrl(customUrl, userId),
  );
  const { profile } = own;
  const id = own.user?.id;

  useEffect(() => {
    if (profile) keepOwnRecord(profile);
  }, [profile]);

  useFocusEffect(
    useCallback(() => {
      if (id) dispatch(fetchAdmins(id));
    }, [dispatch, id]),
  );

  return {
    ...own,
    // Nothing may be changed before it is known who does it.
    user: session ? own.user : null,
    switched: hasFields(session?.previousUser ?? null),
  };
}

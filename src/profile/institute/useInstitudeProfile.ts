import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { hasFields } from '@/core/session';
import { keepOwnRecord } from '@/core/session/keepOwnRecord';
import { getInstituteDataByCustomUrl } from '@/core/session/profiles';
import { useAppDispatch } from '@/core/store';
import { useOwnProfile } from '../useOwnProfile';
import { fetchAdmins } from './fetchAdmins';
import type { InstituteProfile } from './rules';

/** The school's profile, and whether somebody else's account shows it. */
export function useInstitudeProfile() {
  const dispatch = useAppDispatch();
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
    switched: hasFields(own.session?.previousUser ?? null),
  };
}

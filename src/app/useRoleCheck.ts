import { useEffect } from 'react';
import { queryClient } from '@/core/api/queryClient';
import { checkRole } from '@/profile/endedRole';

/** Asks whether the user may still act for the school when something could not be loaded. */
export function useRoleCheck() {
  useEffect(
    () =>
      queryClient.getQueryCache().subscribe((event) => {
        if (event.type === 'updated' && event.action.type === 'error') checkRole();
      }),
    [],
  );
}

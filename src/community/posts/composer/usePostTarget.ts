import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import type { Session } from '@/core/session';
import { postingContact } from '@/core/session/communityIds';
import { usePostPermission } from '@/core/session/usePostPermission';
import { getPostInList } from './api';
import { type Picked, postTarget, rolesOf } from './authorRules';

/** As whom and where the user posts. What was loaded for another choice has no part in it. */
export function usePostTarget(session: Session, murmo: boolean) {
  const [picked, setPicked] = useState<Picked>({});
  const contact = postingContact(session);

  const permission = usePostPermission(contact);
  const roles = rolesOf(permission.data);
  const role = roles.find(({ value }) => value === picked.role) ?? roles.at(0);

  const places = useLoad(
    ['post places', contact, role?.value],
    async () => (role ? getPostInList({ ...contact, type: role.type }) : []),
    { enabled: permission.data !== undefined },
  );

  return {
    roles,
    role,
    places: places.data ?? [],
    target: places.data && postTarget(places.data, picked, session, murmo),
    picked,
    /** Another role or place starts with its own first choices. */
    pick: setPicked,
    failed: permission.failed || places.failed,
    reload: () => (permission.data ? places.reload() : permission.reload()),
  };
}

export type PostTargetChoice = ReturnType<typeof usePostTarget>;

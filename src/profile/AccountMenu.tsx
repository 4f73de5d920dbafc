import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { Session } from '@/core/session';
import { DashboardItem } from '@/ui/menu/DashboardItem';
import { MenuPlace } from '@/ui/menu/MenuPlace';
import { accountMenu } from './menu/accountMenu';
import { useMenuFlags } from './useMenuFlags';

type AccountMenuProps = { session: Session; onItemTap: () => void };

export function AccountMenu({ session, onItemTap }: AccountMenuProps) {
  const { user } = session;
  const { forumPermissionLoading, magazineLoading, ...flags } = useMenuFlags(session);
  const userType = user?.type === 'INSTITUTE' || user?.type === 'FACULTY' ? user.type : 'CANDIDATE';

  // A place that was kept for nothing is given up when nobody looks.
  const [managerPlace, setManagerPlace] = useState(false);
  if (forumPermissionLoading && !managerPlace) setManagerPlace(true);
  useFocusEffect(useCallback(() => () => setManagerPlace(false), []));

  const known = accountMenu({ user, ...flags });
  const possible = accountMenu({
    user,
    candidateActive: flags.candidateActive,
    candidateStatusLoading: false,
    forumPermission: flags.forumPermission || managerPlace,
    magazineApplicable: flags.magazineApplicable || magazineLoading,
  });
  const loading = flags.candidateStatusLoading || forumPermissionLoading || magazineLoading;

  return possible.map(({ name, data }) => {
    const entry = known.find((each) => each.name === name && each.data?.length === data?.length);
    if (!entry) return <MenuPlace key={name} loading={loading} />;
    return <DashboardItem key={name} {...entry} userType={userType} onItemTap={onItemTap} />;
  });
}

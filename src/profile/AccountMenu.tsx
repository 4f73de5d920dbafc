import type { Session } from '@/core/session';
import { DashboardItem } from '@/ui/menu/DashboardItem';
import { accountMenu } from './menu/accountMenu';
import { useMenuFlags } from './useMenuFlags';

type AccountMenuProps = { session: Session; onItemTap: () => void };

export function AccountMenu({ session, onItemTap }: AccountMenuProps) {
  const { user } = session;
  const flags = useMenuFlags(session);
  const userType = user?.type === 'INSTITUTE' || user?.type === 'FACULTY' ? user.type : 'CANDIDATE';

  return accountMenu({ user, ...flags }).map((entry) => (
    <DashboardItem key={entry.id} {...entry} userType={userType} onItemTap={onItemTap} />
  ));
}

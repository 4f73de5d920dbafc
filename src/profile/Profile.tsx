import { OverlayLoader } from '@/ui/OverlayLoader';
import { useTask } from '@/ui/useTask';
import { Account } from './Account';
import { signOut } from './signOut';

/** The Account tab's first screen. */
export function Profile() {
  const { busy, run } = useTask();

  // Left on show, the account would ask for its data again while they are being removed.
  return busy ? <OverlayLoader visible /> : <Account onSignOut={() => run(signOut)} />;
}

import { useState } from 'react';
import type { PostAsIdentity } from '@/core/records/posts';
import { showAlert } from '@/ui/alert';
import { reloadIdentities } from '../identities/useIdentities';

/** The user has no account to act as, or the institute lets only its own people take part. */
export type Obstacle = 'no account' | 'outsider';

/** Lets in who may take part in a discussion, and tells the others why they may not; `AdmissionNotice` draws the `notice`. */
export function useAdmission(identities: PostAsIdentity[] | undefined, canReact = true) {
  const [obstacle, setObstacle] = useState<Obstacle>();

  const hasIdentity = () => {
    if (identities?.length) return true;
    if (identities) setObstacle('no account');
    else {
      reloadIdentities();
      showAlert('Error', 'Your accounts are not loaded yet. Please try again.');
    }
    return false;
  };

  return {
    hasIdentity,
    mayReact() {
      if (canReact) return hasIdentity();
      setObstacle('outsider');
      return false;
    },
    notice: { obstacle, onClose: () => setObstacle(undefined) },
  };
}

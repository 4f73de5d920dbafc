import { useSyncExternalStore } from 'react';
import { toldReason } from '@/core/api/refusal';
import { sendNewest } from '@/core/api/sendNewest';
import { NOT_SAVED } from '@/core/constants';
import { showFailure } from '@/ui/snackbar';
import { drafts } from './drafts';

/**
 * A stored setting, known by its `name`, that shows a change at once, and goes back when that failed. Who leaves meanwhile
 * and comes back finds the change, not what is stored until it has been answered.
 */
export function useSwitched(name: string, stored: boolean, send: (on: boolean) => Promise<unknown>) {
  const wanted = useSyncExternalStore(drafts.subscribe, () => drafts.read<boolean>(name));

  return {
    on: wanted ?? stored,
    async change(on: boolean) {
      drafts.keep(name, on);
      try {
        // A newer choice is shown until it has been answered itself.
        if (await sendNewest(name, on, () => send(on))) drafts.forget(name);
      } catch (problem) {
        drafts.forget(name);
        showFailure(`${NOT_SAVED} ${toldReason(problem)}`);
      }
    },
  };
}

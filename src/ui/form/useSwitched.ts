import { useState } from 'react';
import { toldReason } from '@/core/api/refusal';
import { sendNewest } from '@/core/api/sendNewest';
import { showFailure } from '@/ui/snackbar';

/** A stored setting, known by its `name`, that shows a change at once, and goes back when that failed. */
export function useSwitched(name: string, stored: boolean, send: (on: boolean) => Promise<unknown>) {
  const [wanted, setWanted] = useState<boolean>();

  return {
    on: wanted ?? stored,
    async change(on: boolean) {
      setWanted(on);
      try {
        // A newer choice is shown until it has been answered itself.
        if (await sendNewest(name, on, () => send(on))) setWanted(undefined);
      } catch (problem) {
        setWanted(undefined);
        showFailure(toldReason(problem));
      }
    },
  };
}

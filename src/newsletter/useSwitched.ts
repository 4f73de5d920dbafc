import { useState } from 'react';
import { showSnackbar } from '@/ui/snackbar';
import { useTask } from '@/ui/useTask';

/** A stored setting that shows a change at once, and goes back when that failed. */
export function useSwitched(stored: boolean, send: (on: boolean) => Promise<unknown>) {
  const [wanted, setWanted] = useState<boolean>();
  const { busy, run } = useTask((reason) => showSnackbar(reason, { isFailure: true }), { tellsAnywhere: true });

  return {
    on: wanted ?? stored,
    async change(on: boolean) {
      if (busy) return;
      setWanted(on);
      await run(() => send(on));
      setWanted(undefined);
    },
  };
}

import { useEffect, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { type Session, signedInAccount } from '@/core/session';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectRemainingTime, selectStatus, setRemainingTime, setStatus } from '@/core/store/accountDeletion';
import { showStored } from '@/ui/showStored';
import { useTask } from '@/ui/useTask';
import { cancelAccountDeletion, type DeleteReason, getDeleteAccountStatus, requestAccountDeletion } from './api';
import type { Countdown } from './rules';

type Step = 'form' | 'received' | 'cancelling' | { failure: string };

/** The deletion of the account that signed in, whichever profile acts. */
export function useAccountDeletion(session: Session | undefined) {
  const dispatch = useAppDispatch();
  const userId = session && signedInAccount(session)?.userId;
  /** The dialog on show. */
  const [step, setStep] = useState<Step>();
  const { busy, run } = useTask((failure) => setStep({ failure }));

  const status = useLoad(
    ['account deletion', userId],
    async () => ({ ...(await getDeleteAccountStatus(userId)), since: Date.now() }),
    { enabled: userId !== undefined },
  );
  const { deletionAllowed = true, timeLeftForDeletion: timeLeft = 0, since = 0 } = status.data ?? {};

  // Until the answer comes, as it was last known: what came late would move the menu under the finger.
  const [openedAt] = useState(Date.now);
  const wasRunning = useAppSelector(selectStatus) === false;
  const lastTimeLeft = useAppSelector(selectRemainingTime);
  const lastKnown = wasRunning && lastTimeLeft ? { timeLeft: lastTimeLeft, since: openedAt } : undefined;
  const told = deletionAllowed ? undefined : { timeLeft, since };
  const countdown: Countdown | undefined = status.data ? told : lastKnown;

  // Other screens let nobody create anything that would soon be gone.
  useEffect(() => {
    if (since === 0) return;
    dispatch(setStatus(deletionAllowed));
    dispatch(setRemainingTime(timeLeft));
  }, [dispatch, deletionAllowed, timeLeft, since]);

  const close = () => setStep(undefined);

  const request = (reason: DeleteReason, description: string) => {
    close();
    return run(async () => {
      await requestAccountDeletion({ userId: userId ?? '', reason, description });
      setStep('received');
      await showStored(status.reload);
    });
  };

  const cancel = () => {
    close();
    return run(async () => {
      await cancelAccountDeletion(userId ?? '');
      await showStored(status.reload);
    });
  };

  return {
    countdown,
    busy,
    step,
    close,
    openForm: () => setStep('form'),
    askToCancel: () => setStep('cancelling'),
    request,
    cancel,
  };
}

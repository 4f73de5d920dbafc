import { useState } from 'react';
import { defaultProfileSet } from '@/auth/api';
import { Refusal } from '@/core/api/refusal';
import { resetTo } from '@/core/navigation/navigationRef';
import { pause } from '@/core/pause';
import type { LinkedProfile } from '@/core/records/profiles';
import { getIndividualId } from '@/core/session';
import { actAs, rememberActor, returnToAccount } from '@/core/session/acting';
import { resetProfileValue } from '@/quiz/api';
import { showAlert } from '@/ui/alert';
import { showSnackbar } from '@/ui/snackbar';
import { useTask } from '@/ui/useTask';
import { findActor } from './findActor';
import type { ActorKind } from './rules';

/** Every screen starts anew for whoever acts now. */
async function openTabs(delay: number) {
  await pause(delay);
  resetTo('HomeBase');
}

/** Acting as a linked profile, going back, and choosing the primary one. `busy` while one of these runs. */
export function useSwitching() {
  const [sheetOpen, setSheetOpen] = useState(false);
  /** The profile that may become the primary one, while the user is asked. */
  const [candidate, setCandidate] = useState<LinkedProfile>();
  const { busy, run, drop } = useTask((reason) => showAlert('', reason), {
    failed: 'Your primary profile has not been changed.',
  });
  const search = useTask((reason) => showAlert('', reason), { quietOnceLeft: true });

  const switchTo = (entry: LinkedProfile, kind: ActorKind) => {
    const isStillActing = rememberActor();
    // Whoever leaves before the profile has come stays as they are.
    search.run(
      async () => findActor(entry, kind, await getIndividualId()),
      async (actor) => {
        if (!isStillActing()) return;
        await actAs(actor);
        setSheetOpen(false);
        await openTabs(500);
      },
    );
  };

  const goBack = () =>
    run(async () => {
      if (await returnToAccount()) await openTabs(300);
      // A student or teacher may also have signed in without another account.
      else showSnackbar('This is the account that you signed in with.');
    });

  const askForPrimary = async (entry: LinkedProfile) => {
    setSheetOpen(false);
    await pause(200);
    setCandidate(entry);
  };

  const keepPrimary = () => {
    drop();
    setCandidate(undefined);
    setSheetOpen(true);
  };

  const makePrimary = () =>
    run(
      async () => {
        const reply = await defaultProfileSet(candidate?.userId ?? '');
        if (reply?.status !== '202 ACCEPTED') throw new Refusal(reply?.message);
        resetProfileValue({ userId: (await getIndividualId()) ?? '' });
        setCandidate(undefined);
      },
      () => openTabs(500),
    );

  return {
    busy: busy || search.busy,
    goBack,
    openSheet: () => setSheetOpen(true),
    sheet: {
      visible: sheetOpen,
      busy: search.busy,
      onClose() {
        search.drop();
        setSheetOpen(false);
      },
      onSelect: switchTo,
      onMakePrimary: askForPrimary,
    },
    question: { candidate, onYes: makePrimary, onNo: keepPrimary },
  };
}

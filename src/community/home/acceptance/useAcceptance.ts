import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { Refusal } from '@/core/api/refusal';
import { pause } from '@/core/pause';
import { getIndividualId, getuserId, readStoredSession, signedInAccount } from '@/core/session';
import { showSnackbar } from '@/ui/snackbar';
import {
  getDigitalSafetyStatus,
  getPrivacyPolicyAcceptanceStatus,
  saveDigitalSafetyStatus,
  updatePrivacyPolicyStatus,
} from '../api';

/** The next start asks again. A refused request has been logged. */
const notAsked = (problem: unknown) =>
  problem instanceof Refusal || console.warn('Acceptance not asked for:', describeFailure(problem));

const notSaved = () =>
  showSnackbar('Your answer could not be saved, so you will be asked again later.', { isFailure: true });

/** Asks whoever is signed in to accept a new privacy policy, and readers to take note of the advice on digital safety. */
export function useAcceptance() {
  const [shown, setShown] = useState<'policy' | 'advisory'>();
  /** The policy was left for the texts that it links to, and comes back with the next visit. */
  const postponed = useRef(false);

  const showPolicy = useCallback(() => pause(1000).then(() => setShown('policy')), []);

  useFocusEffect(
    useCallback(() => {
      if (postponed.current) showPolicy();
    }, [showPolicy]),
  );

  async function checkAdvisory() {
    const { user } = await readStoredSession();
    if (user?.type !== 'CANDIDATE' && user?.type !== 'INDIVIDUAL') return;
    if (!(await getDigitalSafetyStatus(await getuserId()))) return;
    await pause(100);
    setShown('advisory');
  }

  async function check() {
    const session = await readStoredSession();
    if (!session.user) return;
    if (await getPrivacyPolicyAcceptanceStatus(signedInAccount(session)?.userId)) await showPolicy();
    else await checkAdvisory();
  }

  return {
    check: () => check().catch(notAsked),
    policy: {
      visible: shown === 'policy',
      async onAccept() {
        postponed.current = false;
        setShown(undefined);
        await pause(500);
        await updatePrivacyPolicyStatus({ userId: await getIndividualId(), status: 'ACCEPTED' }).catch(notSaved);
        await checkAdvisory().catch(notAsked);
      },
      onClose() {
        postponed.current = true;
        setShown(undefined);
      },
    },
    advisory: {
      visible: shown === 'advisory',
      async onProceed() {
        setShown(undefined);
        await saveDigitalSafetyStatus(await getuserId()).catch(notSaved);
      },
      onDismiss: () => setShown(undefined),
    },
  };
}

import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { MessageModal } from '@/ui/MessageModal';
import { DeleteAccountModal } from './DeleteAccountModal';
import { DeletionReceivedModal } from './DeletionReceivedModal';
import type { useAccountDeletion } from './useAccountDeletion';

const QUESTION =
  'Cancel Profile Deletion Request \n\n Are you sure you want to cancel your profile deletion request? This will keep your account active.';

type DeletionDialogsProps = Pick<ReturnType<typeof useAccountDeletion>, 'step' | 'close' | 'request' | 'cancel'>;

/** What asks and answers on the way to a deletion, and on the way back. */
export const DeletionDialogs = ({ step, close, request, cancel }: DeletionDialogsProps) => (
  <>
    <DeleteAccountModal visible={step === 'form'} onCancel={close} onProceed={request} />
    <DeletionReceivedModal visible={step === 'received'} onClose={close} />
    <ConfirmationModal
      visible={step === 'cancelling'}
      message={QUESTION}
      noText="No"
      onCancel={close}
      yesText="Yes"
      onConfirm={cancel}
    />
    {typeof step === 'object' && <MessageModal visible message={step.failure} onClose={close} />}
  </>
);

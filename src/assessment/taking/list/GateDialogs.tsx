import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { MessageModal } from '@/ui/MessageModal';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { secondsOf } from '../rules';
import type { useGate } from './useGate';

/** What the gate of `useGate` asks and says. */
export const GateDialogs = ({ gate }: { gate: ReturnType<typeof useGate> }) => (
  <>
    <ConfirmationModal
      visible={gate.chosen !== undefined}
      message={`The total assessment duration is ${secondsOf(gate.chosen?.assignmentTime)} seconds. It will be automatically submitted once the time is up.`}
      noText="START NOW"
      onCancel={gate.startNow}
      yesText="START LATER"
      onConfirm={gate.startLater}
      onDismiss={gate.startLater}
    />
    <OverlayLoader visible={gate.busy} />
    <MessageModal visible={gate.message !== undefined} message={gate.message ?? ''} onClose={gate.closeMessage} />
  </>
);

import { ConfirmationModal } from '@/ui/ConfirmationModal';

type CancelPostModalProps = { visible: boolean; onStay: () => void; onLeave: () => void };

/** Asks before the text of a new or changed post is given up. */
export const CancelPostModal = ({ visible, onStay, onLeave }: CancelPostModalProps) => (
  <ConfirmationModal
    visible={visible}
    message="Are you sure you want to cancel this post?"
    noText="No"
    onCancel={onStay}
    yesText="Yes"
    onConfirm={onLeave}
  />
);

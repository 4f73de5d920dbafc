import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';
import { SupportLink } from './SupportLink';

export type NoticeModalProps = { isVisible: boolean; onClose: () => void };

/** Says who may do this, and whom to ask; only its button closes it. */
export const ApprovalNotice = ({ isVisible, onClose, text }: NoticeModalProps & { text: string }) => (
  <Overlay visible={isVisible} label={text}>
    <DialogCard buttons={<RoundedButton label="OK" onPress={onClose} />}>
      <DialogText>
        {text} <SupportLink by="mail" /> or call <SupportLink by="phone" />.
      </DialogText>
    </DialogCard>
  </Overlay>
);

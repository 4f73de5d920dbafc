import { useState } from 'react';
import { Overlay } from '@/ui/Overlay';
import { ReactionList } from './ReactionList';
import type { ReactionTab } from './reactionKinds';

type LikeModalProps = {
  visible: boolean;
  onClose: () => void;
  /** A post, forum, comment or reply. */
  entityId: string;
  /** As whom the user acts. */
  userId: string | undefined;
};

/** Who has reacted, and how. It opens again with the tab that was chosen last. */
export function LikeModal({ visible, onClose, ...reactions }: LikeModalProps) {
  const [tab, setTab] = useState<ReactionTab>('ALL');
  if (!visible) return null;
  return (
    <Overlay visible label="Reactions" animation="slide">
      <ReactionList {...reactions} tab={tab} onChangeTab={setTab} onClose={onClose} />
    </Overlay>
  );
}

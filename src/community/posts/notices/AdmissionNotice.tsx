import { ApprovalModal } from './ApprovalModal';
import { ApprovalModalForum } from './ApprovalModalForum';
import type { Obstacle } from './useAdmission';

type AdmissionNoticeProps = { obstacle: Obstacle | undefined; onClose: () => void };

/** The notice of `useAdmission`. */
export function AdmissionNotice({ obstacle, onClose }: AdmissionNoticeProps) {
  if (!obstacle) return null;
  const Notice = obstacle === 'no account' ? ApprovalModal : ApprovalModalForum;
  return <Notice isVisible onClose={onClose} />;
}

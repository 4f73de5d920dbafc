import { ApprovalNotice, type NoticeModalProps } from './ApprovalNotice';

/** For somebody without an approved account to act as. */
export const ApprovalModal = (props: NoticeModalProps) => (
  <ApprovalNotice
    {...props}
    text="Only Zentrovia-approved users can perform this action. If you are an approved user, please log in to continue. For assistance or approval, contact us at"
  />
);

import { ApprovalNotice, type NoticeModalProps } from './ApprovalNotice';

/** For somebody whom the institute has not approved, where only its own people may react. */
export const ApprovalModalForum = (props: NoticeModalProps) => (
  <ApprovalNotice
    {...props}
    text="This action can only be performed by institute-approved users. If you're an approved user, please log in to proceed. For assistance or approval, contact us at"
  />
);

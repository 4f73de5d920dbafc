import type { QuestionState } from '@/ui/question/useQuestion';
import { type CommitteeMember, updateCommittee } from './api';
import { MemberForm } from './MemberForm';

type EditCommitteeModalProps = {
  instituteId: string | undefined;
  member: CommitteeMember;
  /** Asks before anything is sent. */
  question: QuestionState;
  onClose: () => void;
  onSaved: () => void;
};

/** Gives a member other classes. */
export function EditCommitteeModal({ instituteId, member, question, onClose, onSaved }: EditCommitteeModalProps) {
  const { id, userId, username, studentClass } = member;
  return (
    <MemberForm
      title="Update Committee Member"
      submitLabel="Update"
      start={{ user: { value: userId, label: username }, studentClass }}
      visible={!question.isOpen}
      onComplete={(_, classes) =>
        question.ask({
          message: `Confirm updating details for ${username}. Proceed?`,
          send: () => updateCommittee({ id, userId, instituteId, studentClass: classes }),
          onDone: onSaved,
        })
      }
      onClose={onClose}
    />
  );
}

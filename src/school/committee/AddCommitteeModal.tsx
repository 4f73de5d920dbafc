import type { Choice } from '@/ui/form/ChoiceField';
import type { QuestionState } from '@/ui/question/useQuestion';
import { addCommittee } from './api';
import { MemberForm } from './MemberForm';

type AddCommitteeModalProps = {
  instituteId: string | undefined;
  users: readonly Choice[];
  /** Asks before anything is sent. */
  question: QuestionState;
  onClose: () => void;
  onSaved: () => void;
};

export const AddCommitteeModal = ({ instituteId, users, question, onClose, onSaved }: AddCommitteeModalProps) => (
  <MemberForm
    title="Add Committee Member"
    submitLabel="Add"
    start={{ user: null, studentClass: [] }}
    users={users}
    visible={!question.isOpen}
    onComplete={(user, studentClass, reset) =>
      question.ask({
        message: `Confirm adding ${user.label} as a committee member. Proceed?`,
        send: () => addCommittee({ userId: user.value, instituteId, studentClass }),
        onDone: onSaved,
        onRefused: reset,
      })
    }
    onClose={onClose}
  />
);

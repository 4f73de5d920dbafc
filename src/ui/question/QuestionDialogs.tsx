import { ConfirmationModal } from '../ConfirmationModal';
import { MessageModal } from '../MessageModal';
import { OverlayLoader } from '../OverlayLoader';
import type { QuestionState } from './useQuestion';

/** The question of `useQuestion`, and what came of it. */
export function QuestionDialogs({ question }: { question: QuestionState }) {
  const { current, sending, failure } = question;
  return (
    <>
      <ConfirmationModal
        // Comes back after the message.
        visible={current !== undefined && failure === undefined}
        message={current?.message ?? ''}
        noText={current?.noText ?? 'No'}
        onCancel={question.no}
        yesText={current?.yesText ?? 'Yes'}
        onConfirm={question.yes}
      />
      <OverlayLoader visible={sending} />
      <MessageModal visible={failure !== undefined} message={failure ?? ''} onClose={question.closeFailure} />
    </>
  );
}

import { ConfirmationModal } from '../ConfirmationModal';
import { closeQuestion, useAskedExit } from './unsavedWork';

/** Stands once in the app and asks before unsaved work is left. */
export function LeavingQuestion() {
  const exit = useAskedExit();
  if (!exit) return null;

  return (
    <ConfirmationModal
      visible
      message="Are you sure you want to go back?"
      noText="No"
      onCancel={closeQuestion}
      yesText="Yes"
      onConfirm={() => {
        closeQuestion();
        exit();
      }}
    />
  );
}

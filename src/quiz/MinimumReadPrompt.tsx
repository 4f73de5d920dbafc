import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';

type MinimumReadPromptProps = {
  visible: boolean;
  /** Also the back key. */
  continueReading: () => void;
  takeQuiz: () => void;
};

const TEXT = 'You have already read minimum articles.';

/** Enough has been read to take the daily quiz. */
export function MinimumReadPrompt({ visible, continueReading, takeQuiz }: MinimumReadPromptProps) {
  return (
    <Overlay visible={visible} label={TEXT} onDismiss={continueReading}>
      <DialogCard
        buttons={
          <>
            <RoundedButton label="Continue Reading" onPress={continueReading} outlined />
            <RoundedButton label="Take a Quiz" onPress={takeQuiz} />
          </>
        }
      >
        <DialogText>{TEXT}</DialogText>
      </DialogCard>
    </Overlay>
  );
}

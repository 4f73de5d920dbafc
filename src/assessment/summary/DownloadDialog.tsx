import { useState } from 'react';
import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { CheckboxListItem } from '@/ui/form/CheckboxListItem';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';

const QUESTION = 'Are you sure you want to download Assessment?';

type DownloadDialogProps = { onClose: () => void; onConfirm: (withAnswers: boolean) => void };

export function DownloadDialog({ onClose, onConfirm }: DownloadDialogProps) {
  const [withAnswers, setWithAnswers] = useState(false);

  return (
    <Overlay visible label={QUESTION} onDismiss={onClose}>
      <DialogCard
        buttons={
          <>
            <RoundedButton label="No" onPress={onClose} />
            <RoundedButton label="Yes" onPress={() => onConfirm(withAnswers)} />
          </>
        }
      >
        <DialogText>{QUESTION}</DialogText>
        <CheckboxListItem
          title="Do you want answer key?"
          isChecked={withAnswers}
          onToggle={() => setWithAnswers(!withAnswers)}
        />
      </DialogCard>
    </Overlay>
  );
}

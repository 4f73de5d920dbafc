import { useState } from 'react';
import { SmallButton } from '@/ui/SmallButton';
import { SummarySheet } from './SummarySheet';
import { useGeneratedSummary } from './useGeneratedSummary';

type SummaryButtonProps = {
  forumId: string;
  /** The account that signed in: it says whether a summary was of use, whoever it acts as. */
  userId: string | undefined;
};

/** Has a summary of the forum made, and shows it. */
export function SummaryButton(reader: SummaryButtonProps) {
  const control = useGeneratedSummary(reader);
  const [open, setOpen] = useState(false);

  const start = () => {
    setOpen(true);
    control.generate();
  };

  return (
    <>
      <SmallButton label="Generate Summary" onPress={start} />
      <SummarySheet visible={open} control={control} onClose={() => setOpen(false)} />
    </>
  );
}

import { AddButton } from '@/ui/AddButton';
import { MessageModal } from '@/ui/MessageModal';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { FloatingActionButton } from './FloatingActionButton';
import { useCreation } from './useCreation';

type CreateButtonProps = {
  instituteId: string | undefined;
  /** Whether the author may also make assessments from the news. */
  writesNews: boolean;
};

/** Begins a new assessment. */
export function CreateButton({ instituteId, writesNews }: CreateButtonProps) {
  const { busy, message, closeMessage, create } = useCreation(instituteId);

  return (
    <>
      {writesNews ? (
        <FloatingActionButton
          actions={[
            { label: 'Current Affairs Assessment', onPress: () => create('CreateNewsAssessment') },
            { label: 'Assessment', onPress: () => create('CreateAssessment') },
          ]}
        />
      ) : (
        <AddButton label="Create" onPress={() => create('CreateAssessment')} />
      )}
      <OverlayLoader visible={busy} />
      <MessageModal visible={message !== undefined} message={message ?? ''} onClose={closeMessage} />
    </>
  );
}

import { OverlayLoader } from '@/ui/OverlayLoader';
import type { Topic } from '../values';
import { TopicCount } from './TopicCount';
import { TopicsModal } from './TopicsModal';
import { useTopics } from './useTopics';

type TopicsFieldProps = {
  instituteId: string | undefined;
  /** Without one class and a subject there are no topics to choose from. */
  studentClass: string | undefined;
  subjectId: string | undefined;
  chosen: Topic[];
  onChange: (topics: Topic[]) => void;
  error?: string;
};

/** How many topics an assessment covers, and the way to choose them. */
export function TopicsField({ instituteId, studentClass, subjectId, chosen, onChange, error }: TopicsFieldProps) {
  const { topics, isOpen, busy, open, close } = useTopics();

  return (
    <>
      <TopicCount
        label="Topics for Assessment"
        count={chosen.length}
        error={error}
        buttonLabel="Select Topics"
        disabled={!studentClass || !subjectId}
        onPress={() => studentClass && subjectId && open({ instituteId, studentClass, subjectId })}
      />
      <TopicsModal
        // Ticks are worth nothing for another list.
        key={`${studentClass} ${subjectId}`}
        isVisible={isOpen}
        topics={topics}
        chosen={chosen}
        onConfirm={onChange}
        onClose={close}
      />
      <OverlayLoader visible={busy} />
    </>
  );
}

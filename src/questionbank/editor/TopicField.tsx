import type { Topic } from '@/assessment/form/values';
import { TopicCount } from '@/assessment/form/written/TopicCount';
import type { StoredSession } from '@/core/session';
import { bankUserId } from '@/core/session/questionBankIds';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { createQuestionBankTopic, type TopicPlace } from './api';
import { CustomTopicModal } from './CustomTopicModal';
import { QuestionBankTopicsModal } from './QuestionBankTopicsModal';
import { useBankTopics } from './useBankTopics';

type TopicFieldProps = {
  /** Without a class and a subject there are no topics to choose from. */
  place: TopicPlace | undefined;
  author: StoredSession;
  chosen: Topic | null;
  /** Whether a topic would take the questions away. */
  isOther: (topic: Topic) => boolean;
  onChange: (topic: Topic | null) => void;
  error?: string;
};

/** The one topic of a question bank, out of those of the board or one of the author's own. */
export function TopicField({ place, author, chosen, isOther, onChange, error }: TopicFieldProps) {
  const { topics, addedId, dialog, busy, load, close, openCustom, closeCustom, showAdded } = useBankTopics(place);

  return (
    <>
      <TopicCount
        label="Topic for Question Bank"
        count={chosen ? 1 : 0}
        error={error}
        buttonLabel="Select Topic"
        disabled={!place}
        onPress={load}
      />
      <QuestionBankTopicsModal
        isVisible={dialog === 'topics'}
        topics={topics}
        addedId={addedId}
        isOther={isOther}
        showCustomTopicModal={openCustom}
        onConfirm={onChange}
        onClose={close}
      />
      {place && (
        <CustomTopicModal
          isVisible={dialog === 'custom'}
          onAddCustomTopic={(name) => createQuestionBankTopic({ ...place, name, creatorId: bankUserId(author) })}
          onAdded={showAdded}
          onClose={closeCustom}
        />
      )}
      <OverlayLoader visible={busy} />
    </>
  );
}

import { Notice } from '@/ui/Notice';
import { showStored } from '@/ui/showStored';
import { useTask } from '@/ui/useTask';
import { Waiting } from '@/ui/Waiting';
import { chapterDelete } from '../api';
import { TopicRow } from './TopicRow';
import { useSavedTopics } from './useSavedTopics';

type SavedTopicsProps = { curriculumId: string; subjectId: string; onRemoved: () => Promise<unknown> };

/** The topics of the expanded subject. */
export function SavedTopics({ curriculumId, subjectId, onRemoved }: SavedTopicsProps) {
  const topics = useSavedTopics(curriculumId, subjectId);
  const { busy, run } = useTask();

  if (!topics.data) {
    if (topics.failed) return <Notice text="The topics could not be loaded." onRetry={topics.reload} />;
    return <Waiting />;
  }

  const remove = (id: string) =>
    run(async () => {
      await chapterDelete(id);
      await Promise.all([showStored(topics.reload), onRemoved()]);
    });

  return topics.data.map(({ chapterId, name }) => (
    <TopicRow key={chapterId} name={name} disabled={busy} onRemove={() => remove(chapterId)} />
  ));
}

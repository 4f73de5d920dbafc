import { useState } from 'react';
import type { Topic } from '@/assessment/form/values';
import { showFailure } from '@/ui/snackbar';
import { useDialog } from '@/ui/useDialog';
import { useTask } from '@/ui/useTask';
import { getQuestionBankTopics, type TopicPlace } from './api';

/** The chooser and the dialog for a topic of one's own take turns. */
const PAUSE = 500;

/** The topics of a subject, asked for whenever they are to be chosen from. */
export function useBankTopics(place: TopicPlace | undefined) {
  const [topics, setTopics] = useState<Topic[]>([]);
  const [addedId, setAddedId] = useState<string>();
  const [dialog, open] = useDialog<'topics' | 'custom'>();
  const { busy, run } = useTask(showFailure, { quietOnceLeft: true });

  /** `known`: those before the author added one. */
  const load = (known?: readonly Topic[]) =>
    place &&
    run(
      () => getQuestionBankTopics(place),
      (found) => {
        setTopics(found);
        setAddedId(known && found.find(({ id }) => !known.some((topic) => topic.id === id))?.id);
        open('topics');
      },
    );

  return {
    topics,
    /** The author's newest, as long as the list shows it for the first time. */
    addedId,
    dialog,
    busy,
    load: () => load(),
    close: () => open(),
    openCustom: () => open('custom', PAUSE),
    closeCustom: () => open('topics', PAUSE),
    /** The new one has to be among them. */
    showAdded() {
      open();
      load(topics);
    },
  };
}

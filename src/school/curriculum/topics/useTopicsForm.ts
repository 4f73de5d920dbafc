import type { CurriculumClass } from '@/core/navigation/routes';
import { showAlert } from '@/ui/alert/showAlert';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { showStored } from '@/ui/showStored';
import { addTopicItem, type ClassSubject, chapterDelete, createTopic } from '../api';
import { useBoardChapters } from '../useBoardChapters';
import { useSavedTopics } from './useSavedTopics';

/** A chapter of the board, by its id. */
export type TopicOption = { value: string; label: string };

export type TopicsFormProps = {
  place: CurriculumClass;
  subject: ClassSubject;
  /** The saved topics have changed. */
  onChanged: () => Promise<unknown>;
  onClose: () => void;
};

/** The topics that a subject is to have: those it has, and new ones. */
export function useTopicsForm({ place, subject, onChanged, onClose }: TopicsFormProps) {
  const { boardId, studentClass, curriculumId, instituteId } = place;
  const subjectId = subject.id;
  const saved = useSavedTopics(curriculumId, subjectId);
  const chapters = useBoardChapters({ boardId, studentClass, subjectId });

  const known = (saved.data ?? []).map((topic) => ({ value: topic.boardClassSubjectChapterId, label: topic.name }));
  const topicsWith = (picked: readonly TopicOption[]) => [
    ...known,
    ...picked.filter(({ value }) => !known.some((topic) => topic.value === value)),
  ];

  const form = useForm({
    empty: { picked: [] as TopicOption[], picking: false, typed: '' },
    errorsOf: ({ picked }) => ({ picked: topicsWith(picked).length > 0 ? '' : 'Please add topics' }),
    send: async ({ picked }) => {
      const chapterIds = topicsWith(picked).map(({ value }) => value);
      await createTopic({ boardClassSubjectChapterId: chapterIds, curriculumId, subjectId });
      await onChanged();
    },
    onSent: onClose,
    onFailure: (reason) => showAlert('', reason),
    errorTime: 2000,
  });
  const { picked, picking, typed } = form.values;
  useUnsavedWork(picked.length > 0 || typed !== '', { onClose });
  const topics = topicsWith(picked);

  const pick = (topic: TopicOption) =>
    form.change((current) => ({ picked: [...current.picked, topic], picking: false, typed: '' }));

  return {
    topics,
    isNew: (topic: TopicOption) => picked.includes(topic),
    /** All that is saved has to be known, since it is sent along. */
    ready: saved.data !== undefined && !saved.loading && !saved.reloadFailed,
    /** Loads what did not come. */
    retry:
      saved.failed || saved.reloadFailed || chapters.failed
        ? () => {
            saved.reload();
            chapters.reload();
          }
        : undefined,
    /** Before the board's list is there, a name that it has would seem to be new. */
    canPick: chapters.data !== undefined,
    /** What the board lists beside the topics. */
    offered: (chapters.data ?? [])
      .map(({ id, name }) => ({ value: id, label: name }))
      .filter(({ value }) => !topics.some((topic) => topic.value === value)),
    error: form.errors.picked,
    busy: form.busy,
    submit: form.submit,
    picking,
    togglePicking: () => form.change({ picking: !picking, typed: '' }),
    /** A name to look for; one that could not be created is still there. */
    typed,
    type: (text: string) => form.change({ typed: text }),
    pick,
    /** Adds a chapter of the school's own to the board's. */
    create: (name: string) =>
      form.run(
        () => addTopicItem({ boardId, creatorId: instituteId, name, studentClass, subjectId }),
        (id) => {
          pick({ value: id, label: name });
          chapters.reload();
        },
      ),
    remove({ value }: TopicOption) {
      const topic = saved.data?.find(({ boardClassSubjectChapterId }) => boardClassSubjectChapterId === value);
      if (!topic) return form.change({ picked: picked.filter((each) => each.value !== value) });
      form.run(
        async () => {
          await chapterDelete(topic.chapterId);
          await Promise.all([showStored(saved.reload), onChanged()]);
        },
        // The list is the saved one again.
        () => form.change({ picked: [] }),
      );
    },
  };
}

import { useState } from 'react';
import { showFailure } from '@/ui/snackbar';
import { useTask } from '@/ui/useTask';
import { getChapterSubjectWise, getCurriculumId } from '../api';
import type { Topic } from '../values';

type TopicsOf = { instituteId: string | undefined; studentClass: string; subjectId: string };

/** What a school teaches of a subject in a class, asked for when the list of it is opened. */
export function useTopics() {
  const [topics, setTopics] = useState<Topic[]>([]);
  const [isOpen, setOpen] = useState(false);
  const { busy, run } = useTask(showFailure, { quietOnceLeft: true });

  return {
    topics,
    isOpen,
    busy,
    open: ({ instituteId, studentClass, subjectId }: TopicsOf) =>
      run(
        async () => {
          const curriculumId = await getCurriculumId({ instituteId, class: studentClass });
          return getChapterSubjectWise({ subjectId, curriculumId });
        },
        (found) => {
          setTopics(found);
          setOpen(true);
        },
      ),
    close: () => setOpen(false),
  };
}

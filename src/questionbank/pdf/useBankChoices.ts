import { getTeaching } from '@/assessment/form/api';
import { retryMissing } from '@/core/api/retryMissing';
import { useLoad } from '@/core/api/useLoad';
import type { Session } from '@/core/session';
import { bankClassesId } from '@/core/session/questionBankIds';
import { getCaricullamList } from '@/school/curriculum/api';
import { useBoardChapters } from '@/school/curriculum/useBoardChapters';
import type { Choice } from '@/ui/form/ChoiceField';
import { useBankProfile } from '../useBankProfile';
import { type ClassEntry, classChoices, subjectChoices } from './choices';

/** The classes of a school or a teacher, with the subjects of one and the topics of one of these. */
export function useBankChoices(session: Session | undefined, studentClass: string, subjectId: string) {
  const user = session?.user;
  const id = (session && bankClassesId(session)) ?? '';
  const enabled = Boolean(user);

  const entries = useLoad(
    ['question bank entries', user?.type, id],
    (): Promise<ClassEntry[]> => (user?.type === 'FACULTY' ? getTeaching(id) : getCaricullamList(id)),
    { enabled },
  );
  const profile = useBankProfile(user);
  const boardId = profile.data?.boardId;
  const topics = useBoardChapters(
    { boardId: boardId ?? '', studentClass, subjectId },
    { enabled: boardId !== undefined && subjectId !== '' },
  );

  return {
    classes: fieldOf(entries.data && classChoices(entries.data), [entries]),
    subjects: fieldOf(entries.data && subjectChoices(entries.data, studentClass), [entries]),
    topics: subjectId
      ? fieldOf(
          topics.data?.map(({ id: value, name: label }) => ({ value, label })),
          [profile, topics],
        )
      : fieldOf([], []),
  };
}

/** What a field offers, or why it has nothing to offer. */
function fieldOf(choices: readonly Choice[] | undefined, loads: Parameters<typeof retryMissing>[0]) {
  const onRetry = retryMissing(loads);
  const none = choices?.length === 0 ? { text: 'No options' } : undefined;
  return {
    choices: choices ?? null,
    notice: onRetry ? { text: 'The choices could not be loaded.', onRetry } : none,
  };
}

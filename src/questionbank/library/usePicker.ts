import { useState } from 'react';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import { useSession } from '@/core/session/useSession';
import { type LibraryFilter, loadSuggestions } from './api';

/** The suggested questions, and which of them are ticked. `added` are those that the form has already. */
export function usePicker(filter: LibraryFilter, added: readonly { id: string }[]) {
  const session = useSession();
  const instituteId = session?.user?.instituteId;
  const list = usePagedLoad(
    ['suggested questions', instituteId, filter],
    (page) => loadSuggestions(filter, instituteId, page),
    ({ questionId }) => questionId,
    { enabled: session !== undefined },
  );
  const [known] = useState(() => new Set(added.map(({ id }) => id)));
  const [ticked, setTicked] = useState<ReadonlySet<string>>(known);
  const [isAllTicked, setAllTicked] = useState(false);
  const questions = list.items ?? [];

  const tick = (ids: string[], isTicked: boolean) => {
    const changed = new Set(ticked);
    for (const id of ids) isTicked ? changed.add(id) : changed.delete(id);
    setTicked(changed);
  };

  return {
    list,
    questions,
    isTicked: (id: string) => ticked.has(id),
    isKnown: (id: string) => known.has(id),
    toggle: (id: string) => tick([id], !ticked.has(id)),
    isAllTicked,
    toggleAll() {
      setAllTicked(!isAllTicked);
      tick(
        questions.map(({ questionId }) => questionId),
        !isAllTicked,
      );
    },
    chosen: questions.filter(({ questionId }) => ticked.has(questionId)),
  };
}

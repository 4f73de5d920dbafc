import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import type { SuggestedQuestion } from '@/core/records/questions';
import { useAppSelector } from '@/core/store';
import { selectItems } from '@/core/store/newsAssQuestions';
import { toggled } from '@/core/toggled';
import { useExpiring } from '@/ui/useExpiring';
import { type SuggestionFilter, suggestedDailyArticle } from '../api';
import { isTop, wrongCount } from './selection';

const MESSAGE_TIME = 2000;

/** The list that the last picks were made from, else a new one; with what is chosen of it. */
export function useSuggestions(filter: SuggestionFilter, picked: readonly string[]) {
  const kept = useAppSelector(selectItems);
  // Every opening asks anew: a list of before would change under the first taps.
  const [opening] = useState(() => Date.now());
  const { data, loading, failed, reload } = useLoad(
    ['news questions', opening, filter],
    () => suggestedDailyArticle(filter),
    { enabled: kept.length === 0 },
  );
  const list = kept.length > 0 ? kept : (data ?? []);

  const [selected, setSelected] = useState(picked);
  const [message, setMessage] = useExpiring('', MESSAGE_TIME);
  const known = new Map(list.map((item) => [item.id, item]));
  // One that the list lacks could be neither seen nor taken away.
  const chosen = selected.filter((id) => known.has(id));
  const top = list.slice(0, Number(filter.count)).map(({ id }) => id);
  const topChosen = isTop(chosen, top);

  return {
    list,
    loading,
    failed,
    reload,
    chosen,
    topChosen,
    message,
    toggle: (id: string) => setSelected(toggled(chosen, id)),
    toggleTop: () => setSelected(topChosen ? [] : top),
    /** Gives the chosen ones, in the order of choosing, once they are as many as asked for. */
    confirm(onAdd: (listed: SuggestedQuestion[], picked: SuggestedQuestion[]) => void) {
      if (chosen.length !== Number(filter.count)) return setMessage(wrongCount(filter.count));
      onAdd(
        list,
        chosen.map((id) => known.get(id)).filter((item) => item !== undefined),
      );
    },
  };
}

export type SuggestionsState = ReturnType<typeof useSuggestions>;

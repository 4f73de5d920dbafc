import { useCallback, useState } from 'react';
import { useExpiring } from '@/ui/useExpiring';
import { chosenTitles, type FilterOption, titlesOf } from './filterKinds';

export type Ticks = ReturnType<typeof useTicks>;

/** The ticks in a list of options: those of the saved filter until the reader's first press. */
export function useTicks(options: readonly FilterOption[] = [], { hintTime = 5000 } = {}) {
  const [own, setOwn] = useState<string[]>();
  const [hint, setHint] = useExpiring('', hintTime);

  const titles = titlesOf(options);
  const ticked = own ? titles.filter((title) => own.includes(title)) : chosenTitles(options);
  const allTicked = ticked.length === titles.length;

  return {
    titles,
    ticked,
    allTicked,
    toggle: (title: string) =>
      setOwn(ticked.includes(title) ? ticked.filter((other) => other !== title) : [...ticked, title]),
    toggleAll: () => setOwn(allTicked ? [] : titles),
    /** Back to the saved filter. */
    reset: useCallback(() => setOwn(undefined), []),
    hint,
    /** Hands the choice on; without any tick it asks for one instead. */
    apply(use: (ticked: string[]) => void) {
      if (ticked.length > 0) use(ticked);
      else setHint('Please select at least one option');
    },
  };
}

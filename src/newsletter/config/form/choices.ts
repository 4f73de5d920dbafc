import type { Choice } from '@/ui/form/ChoiceField';
import { notLoaded } from '@/ui/form/notLoaded';
import type { NoticeProps } from '@/ui/Notice';

type Loaded<Item> = { data: readonly Item[] | undefined; failed: boolean; reload: () => unknown };

/** What a field offers of a list that is loaded; `what` names it, as "categories". */
export function choicesOf<Item>(
  list: Loaded<Item>,
  choiceOf: (item: Item) => Choice,
  what: string,
): { choices: Choice[] | null; notice?: NoticeProps } {
  const { data } = list;
  if (data) return { choices: data.map(choiceOf), notice: data.length === 0 ? { text: 'No Options' } : undefined };
  return { choices: null, notice: notLoaded(list, what) };
}

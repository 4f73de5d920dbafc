import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useClassChoices } from '@/community/feed/useClassChoices';
import { useLoad } from '@/core/api/useLoad';
import { classLabel } from '@/core/text/classes';
import { useTypingPause } from '@/ui/useTypingPause';
import type { AppearedRow } from '../records';
import { type Direction, sortDataByTotalScore } from './sortDataByTotalScore';

/** The backend's word for every class, and the reader's. */
const everyClass = { value: 'ALL', label: 'All' };

type Wishes = { studentClass?: string; text: string; direction?: Direction };

const noWishes: Wishes = { text: '' };

type AppearedOptions<Event> = {
  /** What they took part in; nothing where the screen was opened without it, or for nobody. */
  event: Event | undefined;
  /** It is known who asks. */
  ready?: boolean;
  /** Those that it was for. */
  classes: readonly string[] | undefined;
  load: (
    search: Event & { username: string | undefined; studentClass: string | undefined },
  ) => Promise<readonly AppearedRow[]>;
};

export type AppearedState = ReturnType<typeof useAppeared>;

/** The results of those who took part in something, as far as they are asked for. */
export function useAppeared<Event extends object>({ event, ready = true, classes = [], load }: AppearedOptions<Event>) {
  const [{ studentClass, text, direction }, setWishes] = useState(noWishes);
  /** What stood in the search when nothing had been typed for a while. */
  const [username, setUsername] = useState<string>();

  // Each visit begins with everybody.
  useFocusEffect(
    useCallback(() => {
      setWishes(noWishes);
      setUsername(undefined);
    }, []),
  );
  useTypingPause(text, () => setUsername(text.trim() || undefined));

  const {
    data: rows,
    failed,
    reload,
  } = useLoad(
    ['appeared', event, username, studentClass],
    async () => (event ? load({ ...event, username, studentClass }) : []),
    { enabled: ready && event !== undefined },
  );

  const { choices: enabled, notice } = useClassChoices();
  const choices = enabled && [
    everyClass,
    ...classes.map((value) => enabled.find((choice) => choice.value === value) ?? { value, label: classLabel(value) }),
  ];

  return {
    rows: rows && sortDataByTotalScore(rows, direction),
    failed,
    reload,
    nothingToLoad: event === undefined,
    classField: { choices, notice, selected: choices?.find(({ value }) => value === studentClass) ?? null },
    // A new list comes in the backend's order.
    chooseClass: (value: string) => setWishes({ text, studentClass: value }),
    text,
    changeText: (name: string) => setWishes({ studentClass, text: name }),
    direction,
    sort: () => setWishes({ studentClass, text, direction: direction === 'descending' ? 'ascending' : 'descending' }),
  };
}

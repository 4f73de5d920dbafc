import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useClassChoices } from '@/community/feed/useClassChoices';
import { useLoad } from '@/core/api/useLoad';
import { resultsInstituteId } from '@/core/session/assessmentIds';
import { useSession } from '@/core/session/useSession';
import { classLabel } from '@/core/text/classes';
import { getAssignmentWiseStudentList } from '../api';
import { type Direction, sortDataByTotalScore } from './sortDataByTotalScore';

/** The backend's word for every class, and the reader's. */
const everyClass = { value: 'ALL', label: 'All' };

const TYPING_PAUSE = 500;

type Wishes = { studentClass?: string; text: string; direction?: Direction };

const noWishes: Wishes = { text: '' };

/** Who appeared in an assessment, as far as they are asked for. */
export function useAppeared(assignmentId: string | undefined, classes: readonly string[] = []) {
  const session = useSession();
  const instituteId = session && resultsInstituteId(session);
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
  useEffect(() => {
    const timer = setTimeout(() => setUsername(text.trim() || undefined), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [text]);

  const search = { instituteId, assignmentId, username, studentClass };
  const {
    data: rows,
    failed,
    reload,
  } = useLoad(['appeared', search], () => getAssignmentWiseStudentList(search), {
    enabled: Boolean(instituteId && assignmentId),
  });

  const { choices: enabled, notice } = useClassChoices();
  const choices = enabled && [
    everyClass,
    ...classes.map((value) => enabled.find((choice) => choice.value === value) ?? { value, label: classLabel(value) }),
  ];

  return {
    rows: rows && sortDataByTotalScore(rows, direction),
    failed,
    reload,
    /** Nobody is signed in, or the screen was opened without an assessment. */
    nothingToLoad: !assignmentId || (session !== undefined && !instituteId),
    classField: { choices, notice, selected: choices?.find(({ value }) => value === studentClass) ?? null },
    // A new list comes in the backend's order.
    chooseClass: (value: string) => setWishes({ text, studentClass: value }),
    text,
    changeText: (name: string) => setWishes({ studentClass, text: name }),
    direction,
    sort: () => setWishes({ studentClass, text, direction: direction === 'descending' ? 'ascending' : 'descending' }),
  };
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import type { Session } from '@/core/session';
import { listedInstituteId } from '@/core/session/assessmentIds';
import { useTypingPause } from '@/ui/useTypingPause';
import { EVERY } from '../choices';
import { getAssessmentList, getInsAssessmentList } from './api';

/** What a school searches by: the authors of its assessments, or who took them. */
type SearchMode = 'faculty' | 'candidate';

const everything = { studentClass: EVERY, subjectId: EVERY };

/** The assessments on the summary, and by what they are chosen. */
export function useSummary(session: Session | undefined) {
  const user = session?.signedIn ? session.user : null;
  const [filter, setFilter] = useState(everything);
  const [mode, setMode] = useState<SearchMode>('faculty');
  const [text, setText] = useState('');
  /** What stood in the search when nothing had been typed for a while. */
  const [sought, setSought] = useState('');
  /** What lists have been seen on this screen: the first may be empty since there is nothing to choose from. */
  const [seen, setSeen] = useState<'nothing' | 'enough'>();

  // Each visit begins with everything; the text stays in its field.
  useFocusEffect(
    useCallback(() => {
      setFilter(everything);
      setMode('faculty');
      setSought('');
    }, []),
  );
  useTypingPause(text, () => setSought(text.trim()));

  const request = { ...filter, instituteId: session && listedInstituteId(session) };
  const facultyName = mode === 'faculty' ? sought : '';
  const list = useLoad(
    ['assessments', user?.type, user?.id, request, facultyName],
    async () => {
      if (!user) return [];
      const found = await (user.type === 'INSTITUTE'
        ? getInsAssessmentList({ ...request, facultyName })
        : getAssessmentList({ ...request, facultyId: user.id }));
      setSeen((before) => (before || found.length > 0 ? 'enough' : 'nothing'));
      return found;
    },
    { enabled: session !== undefined, keepLast: true },
  );

  return {
    list,
    canFilter: seen === 'enough' || Boolean(list.data?.length),
    filter,
    changeFilter(change: Partial<typeof filter>) {
      setFilter({ ...filter, ...change });
      setSought('');
    },
    mode,
    changeMode(next: SearchMode) {
      setMode(next);
      setText('');
      setSought('');
      if (next === 'faculty') list.reload();
    },
    text,
    setText,
    sought,
  };
}

export type Summary = ReturnType<typeof useSummary>;

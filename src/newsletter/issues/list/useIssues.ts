import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { readerId } from '@/core/session';
import { issuesInstituteId } from '@/core/session/newsletterIds';
import { useSession } from '@/core/session/useSession';
import { studentClassLevel } from '@/core/text/classes';
import { boundsOf, type Period } from '../../periods';
import { getDailyNewsList } from '../api';

type Wishes = {
  period: Period;
  /** An empty text is every class. */
  studentClass: string;
  /** Those on offer since a class was chosen: its own issues do not tell of the others. */
  classes: string[];
};

/** The newsletters that have gone out in a school, as far as they are asked for. */
export function useIssues() {
  const session = useSession();
  const [{ period, studentClass, classes }, setWishes] = useState<Wishes>({
    period: 'LAST7DAYS',
    studentClass: '',
    classes: [],
  });

  const who = session && { instituteId: issuesInstituteId(session), userId: readerId(session.user) };
  const {
    data: issues,
    failed,
    reload,
  } = useLoad(
    ['newsletters', who, period, studentClass],
    () => getDailyNewsList({ instituteId: who?.instituteId, userId: who?.userId, studentClass, ...boundsOf(period) }),
    { enabled: Boolean(who?.instituteId) },
  );

  const offered = studentClass ? classes : [...new Set(issues?.flatMap((issue) => issue.studentClass))];

  return {
    session,
    issues: who && !who.instituteId ? [] : issues,
    failed,
    reload,
    period,
    choosePeriod: (next: Period) => setWishes({ period: next, studentClass, classes }),
    studentClass,
    classChoices: [
      { value: '', label: 'All classes' },
      ...offered.map((value) => ({ value, label: studentClassLevel(value, true) })),
    ],
    chooseClass: (next: string) => setWishes({ period, studentClass: next, classes: offered }),
  };
}

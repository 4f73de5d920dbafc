import { useState } from 'react';

/** The backend's word for every class, subject or teacher. */
export const EVERY = 'ALL';

type Start = { className?: string; subject?: string; facultyId?: string };

/** By what the questions are chosen. Another class begins with all that it has. */
export function useBankFilter({ className = EVERY, subject = EVERY, facultyId = EVERY }: Start = {}) {
  const [filter, setFilter] = useState({ className, subject, facultyId });
  return {
    ...filter,
    chooseClass: (chosen: string) => setFilter({ className: chosen, subject: EVERY, facultyId: EVERY }),
    chooseSubject: (chosen: string) => setFilter({ ...filter, subject: chosen }),
    chooseFaculty: (chosen: string) => setFilter({ ...filter, facultyId: chosen }),
  };
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import { useLoad } from '@/core/api/useLoad';
import { staffInstituteId } from '@/core/session/schoolIds';
import { useSession } from '@/core/session/useSession';
import { useQuestion } from '@/ui/question/useQuestion';
import { showStored } from '@/ui/showStored';
import { showFailure } from '@/ui/snackbar';
import { useTask } from '@/ui/useTask';
import { useTypingPause } from '@/ui/useTypingPause';
import { isSearchable, noSearch, type Search } from '../SearchBar';
import { useSetupQuestions } from '../useSetupQuestions';
import { createFaculty, type FacultyMember, getFacultyList, removeFaculty } from './api';
import { loadSchoolClasses, type SchoolClasses } from './classes/schoolClasses';
import { returningFaculty } from './facultyRules';

/** Those who teach at the own school, and what can be done with them. */
export function useFacultyList() {
  const session = useSession();
  const instituteId = session && staffInstituteId(session);
  const [search, setSearch] = useState(noSearch);
  /** What the list is asked for: the search, once nothing has been typed for a while. */
  const [query, setQuery] = useState(noSearch);
  const {
    data: members,
    outdated,
    failed,
    reload,
  } = useLoad(['faculty', instituteId, query], () => getFacultyList(instituteId, query), {
    enabled: instituteId !== undefined,
    keepLast: true,
  });
  const [form, setForm] = useState<{ school: SchoolClasses; member?: FacultyMember }>();
  const question = useQuestion();
  const { askForProfile, askForCurriculum } = useSetupQuestions(question);
  const { busy, run } = useTask(showFailure, { quietOnceLeft: true });
  /** Whose form was asked for last. */
  const [asked, setAsked] = useState<FacultyMember | 'new'>();

  useTypingPause(search, ({ by, text }) => setQuery({ by, text: text.trim() }));

  // At each visit and after a change everybody is shown, whatever stands in the search.
  const showEverybody = useCallback(() => setQuery(({ by }) => ({ by, text: '' })), []);
  useFocusEffect(showEverybody);
  const showAll = () => {
    setForm(undefined);
    showEverybody();
    showStored(reload);
  };

  function openForm(whose: FacultyMember | 'new', open: (school: SchoolClasses) => void) {
    if (!busy) setAsked(whose);
    run(() => loadSchoolClasses(session?.user, instituteId), open);
  }

  return {
    members: outdated ? undefined : members,
    failed,
    reload,
    search: isSearchable(members) || outdated || query.text || search.text.trim() ? search : undefined,
    changeSearch(wanted: Search) {
      setSearch(wanted);
      // Another kind of search starts with everybody.
      if (wanted.by !== search.by) setQuery(wanted);
    },
    question,
    form,
    closeForm: () => setForm(undefined),
    showAll,
    /** Whose form is on its way. */
    opening: busy ? asked : undefined,
    add: () =>
      openForm('new', (school) => {
        if (!school.boardId) askForProfile();
        else if (school.classes.length === 0) askForCurriculum();
        else setForm({ school });
      }),
    edit: (member: FacultyMember) => openForm(member, (school) => setForm({ school, member })),
    remove: (member: FacultyMember) =>
      question.ask({
        message: `Are you sure you want to remove ${member.name} as faculty?`,
        send: () => removeFaculty({ facultyId: member.id, instituteId }).catch(explainConflict),
        onDone: showAll,
        // Removed already, as by an earlier try whose answer was lost.
        onRefused: reload,
      }),
    invite: (member: FacultyMember) =>
      question.ask({
        message: `Are you sure you want to add ${member.name} as faculty?`,
        send: () => createFaculty(returningFaculty(instituteId, member)),
        onDone: showAll,
      }),
  };
}

function explainConflict(problem: unknown) {
  const isConflict = problem instanceof Refusal && problem.status === 409;
  throw isConflict ? new Refusal('This Faculty already attached with assessment', 409) : problem;
}

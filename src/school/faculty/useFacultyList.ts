import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { getEnableClassList } from '@/community/feed/api';
import { Refusal } from '@/core/api/refusal';
import { useLoad } from '@/core/api/useLoad';
import { staffInstituteId } from '@/core/session/schoolIds';
import { useSession } from '@/core/session/useSession';
import { useQuestion } from '@/ui/question/useQuestion';
import { showSnackbar } from '@/ui/snackbar';
import { useTask } from '@/ui/useTask';
import { getCaricullamList } from '../curriculum/api';
import { getBoardId } from '../getBoardId';
import { noSearch, type Search } from '../SearchBar';
import { createFaculty, type FacultyMember, getFacultyList, removeFaculty } from './api';
import type { SchoolClasses } from './classes/useClassPanel';
import { convertObj } from './facultyRules';

/** From here on the list can be searched. */
const LONG = 10;
const TYPING_PAUSE = 500;

/** Those who teach at the own school, and what can be done with them. */
export function useFacultyList() {
  const navigation = useNavigation();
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
  const { busy, run } = useTask((reason) => showSnackbar(reason, { isFailure: true }));
  /** Whose form was asked for last. */
  const [asked, setAsked] = useState<FacultyMember | 'new'>();

  useEffect(() => {
    const timer = setTimeout(() => setQuery({ by: search.by, text: search.text.trim() }), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [search]);

  // At each visit and after a change everybody is shown, whatever stands in the search.
  const showEverybody = useCallback(() => setQuery(({ by }) => ({ by, text: '' })), []);
  useFocusEffect(showEverybody);
  const showAll = () => {
    setForm(undefined);
    showEverybody();
    reload();
  };

  /** What the forms choose from. */
  async function loadSchool(): Promise<SchoolClasses> {
    if (!session?.user || !instituteId) throw new Refusal();
    const [boardId, curriculum, enabled] = await Promise.all([
      getBoardId(session.user),
      getCaricullamList(instituteId),
      getEnableClassList(),
    ]);
    const classes = curriculum.flatMap(({ studentClass }) =>
      enabled
        .filter(({ name }) => name === studentClass)
        .map(({ name, description = name }) => ({ value: name, label: description })),
    );
    return { instituteId, boardId, classes };
  }

  function openForm(whose: FacultyMember | 'new', open: (school: SchoolClasses) => void) {
    if (!busy) setAsked(whose);
    run(loadSchool, open);
  }

  const sendToSettings = (message: string, route: 'InstitudeProfileEdit' | 'Curriculum') =>
    question.ask({ message, yesText: 'Update Now', noText: 'Later', onDone: () => navigation.navigate(route) });

  return {
    members: outdated ? undefined : members,
    failed,
    reload,
    search: (members && members.length >= LONG) || outdated || query.text || search.text.trim() ? search : undefined,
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
        if (!school.boardId) sendToSettings('Please update your profile to proceed', 'InstitudeProfileEdit');
        else if (school.classes.length === 0) sendToSettings('Please add some curriculum', 'Curriculum');
        else setForm({ school });
      }),
    edit: (member: FacultyMember) => openForm(member, (school) => setForm({ school, member })),
    remove: (member: FacultyMember) =>
      question.ask({
        message: `Are you sure you want to remove ${member.name} as faculty?`,
        send: () => removeFaculty({ facultyId: member.id, instituteId }).catch(explainConflict),
        onDone: showAll,
      }),
    invite: (member: FacultyMember) =>
      question.ask({
        message: `Are you sure you want to add ${member.name} as faculty?`,
        send: () => createFaculty(convertObj(instituteId, member)),
        onDone: showAll,
      }),
  };
}

function explainConflict(problem: unknown) {
  const isConflict = problem instanceof Refusal && problem.status === 409;
  throw isConflict ? new Refusal('This Faculty already attached with assessment', 409) : problem;
}

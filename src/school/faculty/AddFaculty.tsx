import type { QuestionState } from '@/ui/question/useQuestion';
import { personOf } from '../person/personRules';
import { usePersonLookup } from '../person/usePersonLookup';
import { createFaculty } from './api';
import type { SchoolClasses } from './classes/schoolClasses';
import { FacultyDialog } from './FacultyDialog';
import { type FacultyRights, facultyErrors, newFaculty, noFaculty } from './facultyRules';
import { useFacultyForm } from './useFacultyForm';

type AddFacultyProps = {
  school: SchoolClasses;
  /** Stay as they are from one person to the next. */
  rights: FacultyRights;
  onChangeRights: (rights: FacultyRights) => void;
  /** Asks before anything is sent. */
  question: QuestionState;
  onClose: () => void;
  onSaved: () => void;
};

export function AddFaculty({ school, rights, onChangeRights, question, onClose, onSaved }: AddFacultyProps) {
  const faculty = useFacultyForm({
    start: noFaculty,
    school,
    errorsOf: facultyErrors,
    errorTime: 5000,
    panelErrorTime: 2000,
    onComplete(values) {
      const person = personOf(values);
      question.ask({
        message: `Are you sure you want to add ${person.firstName} ${person.lastName} as faculty?`,
        send: () => createFaculty(newFaculty(school.instituteId, person, values.rows, rights)),
        onDone: onSaved,
        onRefused: () => lookAgain(),
      });
    },
  });
  const lookAgain = usePersonLookup(faculty.form);

  return (
    <FacultyDialog
      visible={!question.isOpen}
      title="Add Faculty"
      submitLabel="Add"
      faculty={faculty}
      rights={rights}
      onChangeRights={onChangeRights}
      onClose={onClose}
    />
  );
}

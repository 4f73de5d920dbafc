import { useState } from 'react';
import { isSame } from '@/core/isSame';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import type { QuestionState } from '@/ui/question/useQuestion';
import { editFaculty, type FacultyMember } from './api';
import type { SchoolClasses } from './classes/schoolClasses';
import { FacultyDialog } from './FacultyDialog';
import { changedFaculty, facultyValues, rightsOf, teachingErrors } from './facultyRules';
import { useFacultyForm } from './useFacultyForm';

type EditFacultyModalProps = {
  member: FacultyMember;
  school: SchoolClasses;
  /** Asks before anything is sent. */
  question: QuestionState;
  onClose: () => void;
  onSaved: () => void;
};

export function EditFacultyModal({ member, school, question, onClose, onSaved }: EditFacultyModalProps) {
  const [rights, setRights] = useState(() => rightsOf(member));
  useUnsavedWork(!isSame(rightsOf(member), rights), { onClose });
  const faculty = useFacultyForm({
    start: facultyValues(member, school.classes),
    school,
    errorsOf: teachingErrors,
    errorTime: 2000,
    panelErrorTime: 5000,
    onComplete({ firstName, lastName, rows }) {
      faculty.panel.close();
      question.ask({
        message: `Are you sure you want to update the details for ${firstName} ${lastName}?`,
        send: () => editFaculty(changedFaculty(school.instituteId, member, rows, rights)),
        onDone: onSaved,
        onNo: onClose,
      });
    },
  });

  return (
    <FacultyDialog
      visible={!question.isOpen}
      title="Update Faculty"
      submitLabel="Update"
      faculty={faculty}
      rights={rights}
      onChangeRights={setRights}
      isMember
      onClose={onClose}
    />
  );
}

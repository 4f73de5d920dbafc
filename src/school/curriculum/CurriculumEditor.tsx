import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { HorizontalLine } from '@/ui/HorizontalLine';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { useQuestion } from '@/ui/question/useQuestion';
import { showStored } from '@/ui/showStored';
import { showFailure } from '@/ui/snackbar';
import { useTask } from '@/ui/useTask';
import { classesLeft, getConfigClasses } from '../configuredClasses';
import { useSetupQuestions } from '../useSetupQuestions';
import { type CurriculumEntry, updateAssignmentPrefix } from './api';
import { BoardCard } from './BoardCard';
import { ClassCard } from './ClassCard';
import { PrefixDialog } from './PrefixDialog';
import { SubjectsDialog } from './SubjectsDialog';
import type { CurriculumState } from './useCurriculum';

/** The school's board and assessment prefix, and the subjects of each class. */
export function CurriculumEditor({
  school,
  classesOwnerId,
  entries,
  classes,
  reloadSchool,
  reloadEntries,
}: CurriculumState) {
  const navigation = useNavigation();
  const question = useQuestion();
  const { askForProfile } = useSetupQuestions(question);
  const [choosingPrefix, setChoosingPrefix] = useState(false);
  /** The classes to choose from, while one is added. */
  const [addingTo, setAddingTo] = useState<string[]>();
  const [edited, setEdited] = useState<CurriculumEntry>();
  const configured = useTask(showFailure, { quietOnceLeft: true });
  const boardId = school.board?.id;

  const savePrefix = async (assignmentPrefix: string) => {
    await updateAssignmentPrefix({ assignmentPrefix, id: school.id });
    await showStored(reloadSchool);
  };

  const labelOf = (studentClass: string) =>
    classes.find(({ name }) => name === studentClass)?.description ?? 'Name not found';

  return (
    <>
      <BoardCard
        board={school.board?.shortName}
        prefix={school.assignmentPrefix}
        onPressPrefix={() => {
          // A dialog that is still on its way must not open over this one.
          configured.drop();
          setChoosingPrefix(true);
        }}
        loading={configured.busy}
        onAdd={() => {
          if (boardId && classes.length > 0) configured.run(() => getConfigClasses(classesOwnerId), setAddingTo);
          else askForProfile();
        }}
      />
      <HorizontalLine />
      {entries.map((entry) => {
        const className = labelOf(entry.studentClass);
        const { studentClass, id: curriculumId } = entry;
        return (
          <ClassCard
            key={curriculumId}
            className={className}
            subjects={entry.subjects}
            onEdit={() => (boardId ? setEdited(entry) : askForProfile())}
            onView={() => {
              const place = { className, instituteId: school.id, studentClass, curriculumId };
              if (boardId) navigation.navigate('CurriculumSubject', { ...place, boardId });
              else askForProfile();
            }}
          />
        );
      })}

      <PrefixDialog
        visible={choosingPrefix}
        onClose={() => setChoosingPrefix(false)}
        onContinue={(prefix) => {
          setChoosingPrefix(false);
          question.ask({
            message: 'You cannot change the Prefix once confirmed. Are you sure to proceed?',
            noText: 'Cancel',
            yesText: 'Proceed',
            send: () => savePrefix(prefix),
            onRefused: reloadSchool,
          });
        }}
      />
      {boardId && (addingTo || edited) && (
        <SubjectsDialog
          instituteId={school.id}
          boardId={boardId}
          classes={classesLeft(addingTo ?? [], entries)}
          entry={edited}
          reload={reloadEntries}
          onClose={() => {
            setAddingTo(undefined);
            setEdited(undefined);
          }}
        />
      )}
      <QuestionDialogs question={question} />
    </>
  );
}

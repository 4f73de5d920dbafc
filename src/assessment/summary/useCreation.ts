import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { nullIfGone } from '@/core/api/refusal';
import { useAppSelector } from '@/core/store';
import { selectRemainingTime, selectStatus } from '@/core/store/accountDeletion';
import { deletionNotice } from '@/core/text/deletionNotice';
import { useTask } from '@/ui/useTask';
import { getAssignmentPrefix } from './api';

const NO_PREFIX = 'Assessment Prefix code is not updated. Please contact the account administrator.';

/** The way to the form of a new assessment, for an account that stays, at a school that can name its assessments. */
export function useCreation(instituteId: string | undefined) {
  const navigation = useNavigation();
  const mayAct = useAppSelector(selectStatus);
  const remainingTime = useAppSelector(selectRemainingTime);
  const [message, setMessage] = useState<string>();
  const { busy, run } = useTask(setMessage, { quietOnceLeft: true });

  return {
    busy,
    message,
    closeMessage: () => setMessage(undefined),
    create(form: 'CreateAssessment' | 'CreateNewsAssessment') {
      if (mayAct === false) return setMessage(deletionNotice(remainingTime));
      run(
        () => getAssignmentPrefix(instituteId).catch(nullIfGone),
        (prefix) => {
          if (!prefix) return setMessage(NO_PREFIX);
          navigation.navigate(form, { assessmentId: null, formSubmitType: 'CREATE', facultyId: null });
        },
      );
    },
  };
}

import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { nullIfGone } from '@/core/api/refusal';
import { useAppSelector } from '@/core/store';
import { selectRemainingTime, selectStatus } from '@/core/store/accountDeletion';
import { useTask } from '@/ui/useTask';
import { getAssignmentPrefix } from './api';
import { formatMilliseconds } from './summaryRules';

const NO_PREFIX = 'Assessment Prefix code is not updated. Please contact the account administrator.';
const DELETION_RUNS = (time: string) =>
  `Account Scheduled for Deletion

Your account is in the process of deactivation and will be permanently deleted in ${time}.

You cannot be granted access or perform this action during the deactivation period.`;

/** The way to the form of a new assessment, for an account that stays, at a school that can name its assessments. */
export function useCreation(instituteId: string | undefined) {
  const navigation = useNavigation();
  const mayAct = useAppSelector(selectStatus);
  const remainingTime = useAppSelector(selectRemainingTime);
  const [message, setMessage] = useState<string>();
  const { busy, run } = useTask(setMessage);

  return {
    busy,
    message,
    closeMessage: () => setMessage(undefined),
    create(form: 'CreateAssessment' | 'CreateNewsAssessment') {
      if (mayAct === false) return setMessage(DELETION_RUNS(formatMilliseconds(remainingTime)));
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

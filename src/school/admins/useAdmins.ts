import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { staffInstituteId } from '@/core/session/schoolIds';
import { useSession } from '@/core/session/useSession';
import { useQuestion } from '@/ui/question/useQuestion';
import { showStored } from '@/ui/showStored';
import { showFailure } from '@/ui/snackbar';
import { useTask } from '@/ui/useTask';
import { getBoardId } from '../getBoardId';
import { useSetupQuestions } from '../useSetupQuestions';
import { type AdminRecord, addAdminByInstitute, getAdminsByInstituteId, removeAdminByInstituteId } from './api';

/** The administrators of the own school, and what can be done with them. */
export function useAdmins() {
  const session = useSession();
  const user = session?.user;
  const school = { instituteId: (session && staffInstituteId(session)) ?? '', instituteEmail: user?.email ?? '' };
  const { data, failed, reload } = useLoad(
    ['admins', school.instituteId],
    () => getAdminsByInstituteId(school.instituteId),
    { enabled: school.instituteId !== '' },
  );
  const [adding, setAdding] = useState(false);
  // Whoever has just been added comes first, and so into sight.
  const [added, setAdded] = useState('');
  const isNew = ({ email }: AdminRecord) => email?.toLowerCase() === added;
  const question = useQuestion();
  const { askForProfile } = useSetupQuestions(question);
  const opening = useTask(showFailure, { quietOnceLeft: true });

  return {
    school,
    admins: data && [...data.filter(isNew), ...data.filter((admin) => !isNew(admin))],
    failed,
    reload,
    question,
    adding,
    opening: opening.busy,
    add() {
      if (!user) return;
      opening.run(
        () => getBoardId(user),
        (boardId) => {
          if (boardId) setAdding(true);
          else askForProfile();
        },
      );
    },
    closeForm: () => setAdding(false),
    showAdded(email: string) {
      setAdding(false);
      setAdded(email.trim().toLowerCase());
      showStored(reload);
    },
    invite: ({ firstName = '', lastName = '', email = '', mobile, countryCode }: AdminRecord) =>
      question.ask({
        message: `Are you sure you want to invite ${firstName} ${lastName} as an admin?`,
        send: () => addAdminByInstitute({ ...school, firstName, lastName, email, mobile, countryCode }),
        onDone: () => showStored(reload),
      }),
    remove: ({ id, firstName = '', lastName = '' }: AdminRecord) =>
      question.ask({
        message: `Are you sure you want to remove ${firstName} ${lastName} as an admin?`,
        send: () => removeAdminByInstituteId({ ...school, adminId: id }),
        onDone: () => showStored(reload),
        // Removed already, as by an earlier try whose answer was lost.
        onRefused: reload,
      }),
  };
}

import { useState } from 'react';
import type { Project } from '@/core/records/projects';
import { readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { showFailure } from '@/ui/snackbar';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import { type ActiveFaculty, getActiveFaculties, sendProjectForApproval } from '../api';

/**
 * Completes a project: it goes to a teacher of its class, who approves it.
 *
 *     const approval = useApproval(reload);
 *     <SmallButton label="Mark Completed" onPress={() => approval.start(project)} busy={approval.loading} />
 *     <ApprovalDialogs {...approval} />
 */
export function useApproval(onSent: (project: Project, approver: ActiveFaculty) => void) {
  const session = useSession();
  const [project, setProject] = useState<Project>();
  const [faculties, setFaculties] = useState<ActiveFaculty[]>([]);
  const [approver, setApprover] = useState<ActiveFaculty>();
  const [asked, setAsked] = useState(false);
  const [missing, setMissing] = useExpiring('', 2000);
  const [failure, setFailure] = useExpiring('');
  const search = useTask(showFailure, { quietOnceLeft: true });
  const sending = useTask(setFailure, { failed: 'Your project has not been sent for approval.' });

  return {
    /** Whose dialog is open. */
    project,
    /** The dialog is about to open. */
    loading: search.busy,
    start(next: Project) {
      const request = { instituteId: next.instituteId, studentClass: next.studentclass };
      search.run(
        () => getActiveFaculties(request),
        (found) => {
          setFaculties(found);
          // Whoever was chosen for another project may not teach this one's class.
          setApprover(found.find(({ id }) => id === approver?.id));
          setProject(next);
        },
      );
    },

    faculties,
    approver,
    choose: setApprover,
    /** Why the project was not sent: nobody is chosen, or the request failed. */
    missing,
    failure,
    /** Asks whether it shall be sent. */
    submit: () => (approver ? setAsked(true) : setMissing('Please select at least one faculty')),
    asked,
    refuse: () => setAsked(false),
    confirm() {
      setAsked(false);
      if (!project || !approver) return;
      const request = { projectId: project.projectId, userId: readerId(session?.user ?? null) };
      sending.run(
        () => sendProjectForApproval({ ...request, facultyId: [approver.id] }),
        () => {
          setProject(undefined);
          onSent(project, approver);
        },
      );
    },
    sending: sending.busy,
    /** Keeps the choice for the next time; `cancel` does not. What is on its way cannot be called back. */
    close() {
      if (!sending.busy) setProject(undefined);
    },
    cancel() {
      if (sending.busy) return;
      setProject(undefined);
      setApprover(undefined);
      setMissing('');
      setFailure('');
    },
  };
}

import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { PeopleList } from '../PeopleList';
import { AddAdminForm } from './AddAdminForm';
import { AdminCard } from './AdminCard';
import { useAdmins } from './useAdmins';

/** Those who may act for a school. */
export function AdminList() {
  const { school, admins, failed, question, ...actions } = useAdmins();

  return (
    <>
      <PeopleList
        what="administrators"
        add={{ label: '+ Admin', busy: actions.opening, onPress: actions.add }}
        people={admins}
        failed={failed}
        onRetry={actions.reload}
        renderPerson={(admin) => (
          <AdminCard admin={admin} onInvite={() => actions.invite(admin)} onRemove={() => actions.remove(admin)} />
        )}
      />
      {actions.adding && (
        <AddAdminForm school={school} question={question} onAdded={actions.showAdded} onClose={actions.closeForm} />
      )}
      <QuestionDialogs question={question} />
    </>
  );
}

import { FormDialog } from '@/ui/form/FormDialog';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import type { QuestionState } from '@/ui/question/useQuestion';
import { PersonFields } from '../person/PersonFields';
import { noPerson, type Person, personErrors, personOf, personRequest } from '../person/personRules';
import { usePersonLookup } from '../person/usePersonLookup';
import { addAdminByInstitute, type School } from './api';

type AddAdminFormProps = {
  school: School;
  /** Asks before anything is sent; the form waits behind it. */
  question: QuestionState;
  onAdded: (email: string) => void;
  onClose: () => void;
};

/** Names a further administrator. Mounted anew at each opening. */
export function AddAdminForm({ school, question, onAdded, onClose }: AddAdminFormProps) {
  const askFor = (person: Person) =>
    question.ask({
      message: `Are you sure you want to add ${person.firstName} ${person.lastName} as an admin?`,
      send: () => addAdminByInstitute({ ...school, ...personRequest(person) }),
      onDone: () => onAdded(person.email),
      onRefused: lookAgain,
    });
  const form = useForm({
    empty: noPerson,
    errorsOf: (values) => personErrors(personOf(values), ''),
    send: async (values) => personOf(values),
    onSent: askFor,
  });
  const lookAgain = usePersonLookup(form);
  useUnsavedWork(form.isChanged, { onClose });

  return (
    <FormDialog
      visible={!question.isOpen}
      title="Add Admin"
      submitLabel="Add"
      onSubmit={form.submit}
      onCancel={onClose}
      onDismiss={onClose}
    >
      <PersonFields form={form} ask="Enter Your" phonePlaceholder="Enter Your Phone Number" />
    </FormDialog>
  );
}

import { useLoad } from '@/core/api/useLoad';
import { actingInstituteId } from '@/core/session';
import type { Session } from '@/core/session/readers';
import { schoolUsersInstituteId } from '@/core/session/schoolIds';
import { getUserList } from '@/school/committee/api';
import { type MemberValues, memberErrors } from '@/school/committee/rules';
import { useConfiguredClasses } from '@/school/useConfiguredClasses';
import { ChipsField } from '@/ui/form/ChipsField';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { FormDialog } from '@/ui/form/FormDialog';
import { FormError } from '@/ui/form/FormField';
import { notLoaded } from '@/ui/form/notLoaded';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { type Reload, showStored } from '@/ui/showStored';
import { createSchoolMagzine } from './api';
import { freeClasses, freeUsers } from './compilers';
import type { MagazineConfig } from './records';

type AddMagzineModalProps = {
  session: Session;
  /** Whoever has one, and the classes that do, are not offered again. */
  configs: readonly MagazineConfig[];
  reload: Reload;
  onClose: () => void;
};

const empty: MemberValues = { user: null, studentClass: [] };

/** Gives the magazine of some classes to somebody. */
export function AddMagzineModal({ session, configs, reload, onClose }: AddMagzineModalProps) {
  const instituteId = actingInstituteId(session) ?? '';
  const people = { instituteId: schoolUsersInstituteId(session), userType: 'CANDIDATE,INSTITUTE' };
  const users = useLoad(['magazine makers', people], () => getUserList(people));
  const classes = useConfiguredClasses(instituteId);
  const form = useForm({
    empty,
    errorsOf: memberErrors,
    send: async ({ user, studentClass }) => {
      await createSchoolMagzine({ instituteId, userId: user?.value ?? '', studentClass });
      showStored(reload);
    },
    onSent: onClose,
  });
  const { user, studentClass } = form.values;
  useUnsavedWork(form.isChanged, { onClose });
  const choices = users.data && freeUsers(users.data, configs);

  return (
    <FormDialog
      visible
      title="Set Up Magazine Configuration"
      submitLabel="Continue"
      busy={form.busy}
      onSubmit={form.submit}
      onCancel={onClose}
      onDismiss={onClose}
      inRow
    >
      <ChoiceField
        label="Select User"
        required
        error={user ? '' : form.errors.user}
        choices={choices ?? null}
        notice={notLoaded(users, 'users') ?? (choices?.length === 0 ? { text: 'No options' } : undefined)}
        selected={user}
        onSelect={(chosen) => form.change({ user: chosen })}
        placeholder="Select User"
      />
      <ChipsField
        label="Class"
        required
        error={studentClass.length > 0 ? '' : form.errors.studentClass}
        choices={classes.data ? freeClasses(classes.data, configs) : null}
        notice={notLoaded(classes, 'classes')}
        selected={studentClass}
        onChange={(chosen) => form.change({ studentClass: chosen })}
        placeholder="Select Class"
        searchPlaceholder="Search..."
      />
      <FormError>{form.failure}</FormError>
    </FormDialog>
  );
}

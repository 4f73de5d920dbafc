import { FormDialog } from '@/ui/form/FormDialog';
import { Notice } from '@/ui/Notice';
import { Waiting } from '@/ui/Waiting';
import { usePhotoField } from '../usePhotoField';
import { LayoutFields } from './LayoutFields';
import { useLayoutForm } from './useLayoutForm';

type LayoutDialogProps = { instituteId: string; onClose: () => void };

/** How a school's newsletters look on paper. */
export function LayoutDialog({ instituteId, onClose }: LayoutDialogProps) {
  const { form, isLoaded, failed, reload } = useLayoutForm(instituteId, onClose);
  const logo = usePhotoField(instituteId, (address) => form.change({ logo: address }));

  return (
    <FormDialog
      visible
      title="Personalized Layout Configuration"
      submitLabel="Update"
      onSubmit={form.submit}
      busy={form.busy || logo.uploading}
      disabled={!isLoaded}
      onCancel={onClose}
      onDismiss={onClose}
      inRow
    >
      {isLoaded ? (
        <LayoutFields form={form} logo={logo} />
      ) : failed ? (
        <Notice text="The layout could not be loaded." onRetry={reload} />
      ) : (
        <Waiting />
      )}
    </FormDialog>
  );
}

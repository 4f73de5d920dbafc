import { FormDialog } from '@/ui/form/FormDialog';
import { FormError } from '@/ui/form/FormField';
import { TextField } from '@/ui/form/TextField';
import { useForm } from '@/ui/form/useForm';
import { topicError } from './topicError';

type CustomTopicModalProps = {
  isVisible: boolean;
  /** Stores the topic, and throws when that failed. */
  onAddCustomTopic: (name: string) => Promise<unknown>;
  onAdded: () => void;
  onClose: () => void;
};

/** Adds a topic that the board does not have. */
export function CustomTopicModal({ isVisible, onAddCustomTopic, onAdded, onClose }: CustomTopicModalProps) {
  const form = useForm({
    empty: { name: '' },
    errorsOf: ({ name }) => ({ name: topicError(name.trim()) }),
    send: ({ name }) => onAddCustomTopic(name.trim()),
    onSent() {
      form.reset();
      onAdded();
    },
    errorTime: Number.POSITIVE_INFINITY,
  });
  const field = form.text('name');
  const cancel = () => {
    form.reset();
    onClose();
  };

  return (
    <FormDialog
      visible={isVisible}
      title="Add Custom Topic"
      submitLabel="Add"
      onSubmit={form.submit}
      busy={form.busy}
      onCancel={cancel}
      onDismiss={cancel}
      inRow
    >
      <TextField
        placeholder="Enter topic name"
        {...field}
        onChangeText={(name) => {
          form.setErrors({});
          field.onChangeText(name);
        }}
      />
      <FormError>{form.failure}</FormError>
    </FormDialog>
  );
}

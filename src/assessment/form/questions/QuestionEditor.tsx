import { TextField } from '@/ui/form/TextField';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { RoundedButton } from '@/ui/RoundedButton';
import { FormCard } from '../cards/FormCard';
import type { EditorQuestion } from '../values';
import { AttachmentField } from './AttachmentField';
import { OptionsField } from './OptionsField';
import type { EditorProps } from './QuestionsPart';
import { useQuestionForm } from './useQuestionForm';

type QuestionEditorProps = EditorProps<EditorQuestion> & {
  /** Whose uploads they are. */
  userId: string;
};

/** Stays open until its question is saved or given up. */
export function QuestionEditor({ question, others, userId, onSave, onCancel }: QuestionEditorProps) {
  const form = useQuestionForm({ question, others, onSave });
  useUnsavedWork(form.isChanged);

  return (
    <FormCard>
      <TextField label="Question" placeholder="Enter question here" {...form.text('question')} />
      <OptionsField
        options={form.values.options}
        onChange={(options) => form.change({ options })}
        error={form.errors.options}
      />
      <TextField label="Comments" placeholder="Type a comment or upload" {...form.text('comment')} />
      <AttachmentField
        file={form.values.attachment}
        userId={userId}
        onChange={(file) => form.change({ attachment: file })}
      />
      <RoundedButton label="Save" onPress={form.submit} />
      <RoundedButton label="Cancel" outlined onPress={onCancel} />
    </FormCard>
  );
}

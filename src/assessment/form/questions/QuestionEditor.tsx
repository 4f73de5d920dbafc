import { StyleSheet, View } from 'react-native';
import { FormField } from '@/ui/form/FormField';
import { TextField } from '@/ui/form/TextField';
import { RoundedButton } from '@/ui/RoundedButton';
import { FormCard } from '../cards/FormCard';
import type { EditorQuestion } from '../values';
import { AttachmentField } from './AttachmentField';
import { LinedButton } from './LinedButton';
import { TextInputWithButtons } from './TextInputWithButtons';
import { useQuestionForm } from './useQuestionForm';

type QuestionEditorProps = {
  /** The one to be changed; without it a new one is written. */
  question?: EditorQuestion;
  /** Every other question of the assessment: none may be there twice. */
  others: EditorQuestion[];
  /** Whose uploads they are. */
  userId: string;
  onSave: (question: EditorQuestion) => void;
  onCancel: () => void;
};

/** Stays open until its question is saved or given up. */
export function QuestionEditor({ question, others, userId, onSave, onCancel }: QuestionEditorProps) {
  const { form, addOption, removeOption, markCorrect, writeOption } = useQuestionForm({ question, others, onSave });
  const { options, attachment } = form.values;

  return (
    <FormCard>
      <TextField label="Question" placeholder="Enter question here" {...form.text('question')} />
      <FormField label="Options" error={form.errors.options}>
        <View style={styles.options}>
          {options.map(({ id, text, selected }, index) => (
            <TextInputWithButtons
              key={id}
              id={id}
              option={index + 1}
              optionTxt={text}
              selected={selected}
              onToggle={markCorrect}
              onChangeText={writeOption}
              showRemoveButton={options.length > 2}
              onRemove={removeOption}
            />
          ))}
        </View>
      </FormField>
      <LinedButton label="+ Option" onPress={addOption} />
      <TextField label="Comments" placeholder="Type a comment or upload" {...form.text('comment')} />
      <AttachmentField file={attachment} userId={userId} onChange={(file) => form.change({ attachment: file })} />
      <RoundedButton label="Save" onPress={form.submit} />
      <RoundedButton label="Cancel" outlined onPress={onCancel} />
    </FormCard>
  );
}

const styles = StyleSheet.create({ options: { gap: 10 } });

import { FormCard } from '@/assessment/form/cards/FormCard';
import { AttachmentField } from '@/assessment/form/questions/AttachmentField';
import { OptionsField } from '@/assessment/form/questions/OptionsField';
import type { EditorProps } from '@/assessment/form/questions/QuestionsPart';
import { firstOption, questionErrors } from '@/assessment/form/questions/questionRules';
import { SwitchRow } from '@/ui/form/SwitchRow';
import { TextField } from '@/ui/form/TextField';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { RoundedButton } from '@/ui/RoundedButton';
import { LevelField } from './LevelField';
import type { BankQuestion } from './records';

type BankQuestionEditorProps = EditorProps<BankQuestion> & {
  /** Whose uploads they are. */
  userId: string;
  /** For who may share questions with every school: what they have set last, which new questions begin with. */
  visibility?: { isGlobal: boolean; onChange: (isGlobal: boolean) => void };
};

const emptyQuestion: BankQuestion = {
  id: '',
  question: '',
  options: [firstOption],
  attachment: null,
  isSuggestion: false,
  isGlobalVisible: false,
  questionBankLevel: null,
  referenceId: null,
};

/** Stays open until its question is saved or given up. */
export function BankQuestionEditor({
  question,
  others,
  userId,
  visibility,
  onSave,
  onCancel,
}: BankQuestionEditorProps) {
  const form = useForm({
    empty: question ?? { ...emptyQuestion, isGlobalVisible: visibility?.isGlobal ?? false },
    errorsOf: (values: BankQuestion) => questionErrors(values, others),
    send: async (values) => ({ ...values, id: values.id || String(Date.now()) }),
    onSent: onSave,
    errorTime: 3000,
  });
  const { values, errors, change } = form;
  useUnsavedWork(form.isChanged);

  return (
    <FormCard>
      <TextField label="Question" placeholder="Enter question here" {...form.text('question')} />
      <LevelField level={values.questionBankLevel} onChange={(questionBankLevel) => change({ questionBankLevel })} />
      {visibility && (
        <SwitchRow
          label="Global Visibility"
          on={values.isGlobalVisible}
          onChange={(isGlobalVisible) => {
            change({ isGlobalVisible });
            visibility.onChange(isGlobalVisible);
          }}
        />
      )}
      <OptionsField
        options={values.options}
        onChange={(options) => change({ options })}
        error={errors.options}
        most={4}
      />
      <AttachmentField file={values.attachment} userId={userId} onChange={(attachment) => change({ attachment })} />
      <RoundedButton label="Save" onPress={form.submit} />
      <RoundedButton label="Cancel" outlined onPress={onCancel} />
    </FormCard>
  );
}

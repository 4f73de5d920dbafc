import { useForm } from '@/ui/form/useForm';
import type { EditorOption, EditorQuestion } from '../values';
import { firstOption, type QuestionValues, questionErrors } from './questionRules';

type QuestionFormRules = {
  question?: EditorQuestion;
  others: EditorQuestion[];
  onSave: (question: EditorQuestion) => void;
};

const empty: QuestionValues = { question: '', options: [firstOption], comment: '', attachment: null };
const created = () => ({ id: String(Date.now()), isNew: true, isSuggestion: false });

export function useQuestionForm({ question, others, onSave }: QuestionFormRules) {
  const form = useForm({
    empty: question ?? empty,
    errorsOf: (values: QuestionValues) => questionErrors(values, others),
    send: async ({ question: text, options, comment, attachment }) => ({
      ...(question ?? created()),
      question: text,
      options,
      comment,
      attachment,
    }),
    onSent: onSave,
    errorTime: 4000,
  });
  const changeOptions = (change: (options: EditorOption[]) => EditorOption[]) =>
    form.change(({ options }) => ({ options: change(options) }));

  return {
    form,
    addOption: () => changeOptions((options) => [...options, { ...firstOption, id: (options.at(-1)?.id ?? -1) + 1 }]),
    removeOption: (id: number) => changeOptions((options) => options.filter((option) => option.id !== id)),
    markCorrect: (id: number) =>
      changeOptions((options) => options.map((option) => ({ ...option, selected: option.id === id }))),
    writeOption: (id: number, text: string) =>
      changeOptions((options) => options.map((option) => (option.id === id ? { ...option, text } : option))),
  };
}

import { useForm } from '@/ui/form/useForm';
import type { EditorQuestion } from '../values';
import { firstOption, type QuestionValues, questionErrors } from './questionRules';

type QuestionFormRules = {
  question?: EditorQuestion;
  others: EditorQuestion[];
  onSave: (question: EditorQuestion) => void;
};

const empty: QuestionValues = { question: '', options: [firstOption], comment: '', attachment: null };
const created = () => ({ id: String(Date.now()), isNew: true, isSuggestion: false });

export const useQuestionForm = ({ question, others, onSave }: QuestionFormRules) =>
  useForm({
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

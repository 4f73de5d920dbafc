import type { ReactNode } from 'react';
import { FormField } from '@/ui/form/FormField';
import { AddQuestionCard } from './AddQuestionCard';
import { type ListedQuestion, QuestionList } from './QuestionList';

export type WrittenQuestions<Question> = {
  questions: Question[];
  /** The question that is being written; null while there is none. */
  editing: Question | 'new' | null;
};

export type EditorProps<Question> = {
  /** The one to be changed; without it a new one is written. */
  question?: Question;
  /** Every other question of the form: none may be there twice. */
  others: Question[];
  onSave: (question: Question) => void;
  onCancel: () => void;
};

type QuestionsPartProps<Question> = {
  values: WrittenQuestions<Question>;
  onChange: (part: Partial<WrittenQuestions<Question>>) => void;
  editor: (props: EditorProps<Question>) => ReactNode;
  /** Opens the question library, where the school has it. */
  onLibrary?: () => void;
  libraryLocked: boolean;
  error?: string;
};

/** The questions of a form, or the one that is being written. */
export function QuestionsPart<Question extends ListedQuestion>({
  values,
  onChange,
  editor,
  onLibrary,
  libraryLocked,
  error,
}: QuestionsPartProps<Question>) {
  const { questions, editing } = values;
  const without = ({ id }: Question) => questions.filter((each) => each.id !== id);

  if (editing) {
    const question = editing === 'new' ? undefined : editing;
    return (
      <FormField error={error}>
        {editor({
          question,
          others: question ? without(question) : questions,
          onSave: (saved) =>
            onChange({
              // The one that was opened may have been taken away meanwhile.
              questions: questions.some((each) => each === question)
                ? questions.map((each) => (each === question ? saved : each))
                : [...questions, saved],
              editing: null,
            }),
          onCancel: () => onChange({ editing: null }),
        })}
      </FormField>
    );
  }
  return (
    <>
      <AddQuestionCard
        onAdd={() => onChange({ editing: 'new' })}
        onLibrary={onLibrary}
        libraryLocked={libraryLocked}
        error={error}
      />
      <QuestionList
        questions={questions}
        onEdit={(question) => onChange({ editing: question })}
        onDelete={(question) => onChange({ questions: without(question) })}
      />
    </>
  );
}

import { FormField } from '@/ui/form/FormField';
import { QuestionEditor } from '../questions/QuestionEditor';
import { QuestionList } from '../questions/QuestionList';
import type { EditorQuestion } from '../values';
import { AddQuestionCard } from './AddQuestionCard';
import type { AssessmentValues } from './assessmentRules';

type QuestionsPartProps = {
  values: AssessmentValues;
  onChange: (part: Partial<AssessmentValues>) => void;
  userId: string;
  /** Opens the question library, where the school has it. */
  onLibrary?: () => void;
  libraryLocked: boolean;
  error?: string;
};

/** The questions of an assessment, or the one that is being written. */
export function QuestionsPart({ values, onChange, userId, onLibrary, libraryLocked, error }: QuestionsPartProps) {
  const { questions, editing } = values;
  const without = ({ id }: EditorQuestion) => questions.filter((each) => each.id !== id);

  if (editing) {
    const question = editing === 'new' ? undefined : editing;
    return (
      <FormField error={error}>
        <QuestionEditor
          question={question}
          others={question ? without(question) : questions}
          userId={userId}
          onSave={(saved) =>
            onChange({
              questions: question ? questions.map((each) => (each === question ? saved : each)) : [...questions, saved],
              editing: null,
            })
          }
          onCancel={() => onChange({ editing: null })}
        />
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

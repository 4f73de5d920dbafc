import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { RoundAction } from '@/ui/RoundAction';
import { FormCard } from '../cards/FormCard';
import type { EditorQuestion } from '../values';

/** What is shown of a question that has been added. */
export type ListedQuestion = Pick<EditorQuestion, 'id' | 'question' | 'isSuggestion'>;

type QuestionListProps<Question> = {
  questions: Question[];
  /** Not offered for those that were taken over from elsewhere. */
  onEdit?: (question: Question) => void;
  onDelete: (question: Question) => void;
};

/** The questions that a form has so far. */
export const QuestionList = <Question extends ListedQuestion>({
  questions,
  onEdit,
  onDelete,
}: QuestionListProps<Question>) =>
  questions.map((question, index) => {
    const name = `Question ${index + 1}`;
    return (
      <FormCard key={question.id}>
        <View style={styles.head}>
          <Text style={styles.name}>{name}</Text>
          {onEdit && !question.isSuggestion && (
            <RoundAction glyph="Edit" label={`Edit ${name}`} onPress={() => onEdit(question)} />
          )}
          <RoundAction glyph="Delet_Stroke" label={`Delete ${name}`} onPress={() => onDelete(question)} />
        </View>
        <Text style={styles.text}>{question.question}</Text>
      </FormCard>
    );
  });

const styles = StyleSheet.create({
  head: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  name: { color: colors.OldPink, flex: 1, fontFamily: fonts.semibold, fontSize: size.title },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
});

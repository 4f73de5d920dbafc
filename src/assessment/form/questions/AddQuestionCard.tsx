import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { FormField } from '@/ui/form/FormField';
import { RoundedButton } from '@/ui/RoundedButton';
import { FormCard } from '../cards/FormCard';
import { LinedButton } from './LinedButton';

type AddQuestionCardProps = {
  onAdd: () => void;
  /** Where the school has the question library. */
  onLibrary?: () => void;
  libraryLocked: boolean;
  error?: string;
};

const ADD = '+  Question';

/** The ways to a further question. */
export const AddQuestionCard = ({ onAdd, onLibrary, libraryLocked, error }: AddQuestionCardProps) => (
  <FormCard>
    <FormField error={error}>
      {onLibrary ? (
        <View style={styles.row}>
          <RoundedButton
            outlined
            label="Question Library"
            disabled={libraryLocked}
            onPress={onLibrary}
            style={libraryLocked && styles.locked}
          />
          <RoundedButton outlined label={ADD} onPress={onAdd} />
        </View>
      ) : (
        <LinedButton label={ADD} onPress={onAdd} />
      )}
    </FormField>
  </FormCard>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  locked: { backgroundColor: colors.primaryWhite, opacity: 0.4 },
});

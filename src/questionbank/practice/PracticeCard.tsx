import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { RadioRows } from '@/ui/quiz/RadioRows';
import { RoundedButton } from '@/ui/RoundedButton';
import { AnsweredOptions } from './AnsweredOptions';
import type { McqQuestion } from './records';
import type { PracticeAnswer } from './useAnswers';

type PracticeCardProps = {
  question: McqQuestion;
  answer?: PracticeAnswer;
  /** Counts from 1. */
  onChoose: (option: number) => void;
  onSubmit: () => void;
};

export function PracticeCard({ question, answer = {}, onChoose, onSubmit }: PracticeCardProps) {
  const { questionText, options } = question;
  const { chosen, sending, answered, correct } = answer;

  return (
    <View style={styles.card}>
      <Text style={styles.question}>{questionText}</Text>
      {options.length === 0 && <Text style={styles.none}>No options available</Text>}
      {answered ? (
        <AnsweredOptions options={options} chosen={chosen} correct={correct} />
      ) : (
        <RadioRows
          label={questionText}
          options={options}
          isMarked={(place) => place + 1 === chosen}
          onPress={(place) => onChoose(place + 1)}
          locked={sending}
        />
      )}
      <RoundedButton
        label={answered ? 'Attempted' : 'Submit'}
        disabled={!chosen || answered}
        busy={sending}
        onPress={onSubmit}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, gap: moderateScale(14), padding: moderateScale(14) },
  question: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  none: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title },
  button: { alignSelf: 'flex-end' },
});

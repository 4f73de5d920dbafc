import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { CustomRadioButton } from '@/ui/CustomRadioButton';
import type { QuizQuestion } from './records';
import { formatNumber } from './rules';

type QuestionCardProps = {
  question: QuizQuestion;
  /** Among the questions, from 0. */
  place: number;
  /** A hidden card keeps its marked option. */
  visible: boolean;
  onSelect: (option: string, place: number) => void;
};

export const QuestionCard = ({ question: { question, options }, place, visible, onSelect }: QuestionCardProps) => (
  <View style={[styles.card, !visible && styles.hidden]}>
    <View style={styles.head}>
      <Text style={styles.number}>QUESTION {formatNumber(place + 1)}</Text>
      <Text accessibilityRole="header" aria-level={2} style={styles.question}>
        {question}
      </Text>
    </View>
    <CustomRadioButton label={question} options={options} index={place} onSelect={onSelect} />
  </View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: colors.primaryWhite, borderRadius: 20, gap: moderateScale(20), padding: moderateScale(16) },
  hidden: { display: 'none' },
  // Leaves room for the clock.
  head: { gap: 6, minHeight: moderateScale(60), paddingRight: moderateScale(66) },
  number: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.description },
  question: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.header },
});

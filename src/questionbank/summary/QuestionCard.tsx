import { StyleSheet, Text, View } from 'react-native';
import { paddedDate } from '@/core/text/dates';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { QuestionFacts } from './QuestionFacts';
import { QuestionOptions } from './QuestionOptions';
import type { QuestionSummaryRow } from './records';

type QuestionCardProps = { question: QuestionSummaryRow; open: boolean; onToggle: () => void };

/** A question of the bank; open, with its options and what became of it. */
export const QuestionCard = ({ question, open, onToggle }: QuestionCardProps) => (
  <View style={styles.card}>
    <Touchable aria-expanded={open} onPress={onToggle} style={styles.head}>
      <View style={styles.texts}>
        <Text style={styles.label}>
          Date: <Text style={styles.date}>{paddedDate(question.createTime) || '-'}</Text>
        </Text>
        <Text style={styles.label}>Question:</Text>
        <Text style={styles.question}>{question.questionText || '-'}</Text>
      </View>
      <AppIcon name={open ? 'Up' : 'Down'} size={moderateScale(isTablet ? 10 : 14)} color={colors.dimGray} />
    </Touchable>
    {open && (
      <>
        <QuestionOptions options={question.options} correct={question.correctOption} />
        <QuestionFacts question={question} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { ...cardLook, gap: moderateScale(12), padding: moderateScale(14) },
  head: { alignItems: 'flex-start', flexDirection: 'row', gap: 10 },
  texts: { flex: 1, gap: 4 },
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  date: { color: colors.primaryBlack, fontFamily: fonts.medium },
  question: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
});

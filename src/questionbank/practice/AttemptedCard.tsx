import { StyleSheet, Text, View } from 'react-native';
import { paddedDate } from '@/core/text/dates';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { AppIcon } from '@/ui/icons/AppIcon';
import { AttachmentButton } from '../AttachmentButton';
import { AnsweredOptions } from './AnsweredOptions';
import type { AttemptedMcq } from './records';
import { verdictColors } from './verdictColors';

/** What became of a question. */
export function AttemptedCard({ question }: { question: AttemptedMcq }) {
  const { questionText, options, userSelectedAnswer, correctOption, createTime, attachment } = question;
  const isRight = userSelectedAnswer !== undefined && userSelectedAnswer === correctOption;
  const color = isRight ? verdictColors.right : verdictColors.wrong;

  return (
    <View style={styles.card}>
      <Text style={styles.question}>{questionText}</Text>
      <AnsweredOptions options={options} chosen={userSelectedAnswer} correct={correctOption} />
      <View style={styles.row}>
        <Text style={styles.date}>{paddedDate(createTime)}</Text>
        {attachment && <AttachmentButton address={attachment} prefix="Question_Attachment" />}
      </View>
      <View style={styles.verdict}>
        <AppIcon name={isRight ? 'Logo-Tick' : 'Close_Bold'} size={moderateScale(14)} color={color} />
        <Text style={[styles.word, { color }]}>{isRight ? 'Correct' : 'Wrong'}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, gap: moderateScale(12), padding: moderateScale(14) },
  question: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  date: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  verdict: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  word: { fontFamily: fonts.medium, fontSize: size.title },
});

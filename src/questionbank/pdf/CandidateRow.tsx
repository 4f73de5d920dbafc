import { StyleSheet, Text, View } from 'react-native';
import { paddedDate } from '@/core/text/dates';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { pressOnSpace } from '@/ui/form/pressOnSpace';
import { TickBox } from '@/ui/form/TickBox';
import { Touchable } from '@/ui/Touchable';
import type { DownloadCandidateQuestion } from './records';

type CandidateRowProps = { question: DownloadCandidateQuestion; selected: boolean; onToggle: () => void };

/** A question that the file can hold. */
export const CandidateRow = ({ question, selected, onToggle }: CandidateRowProps) => (
  <Touchable
    accessibilityRole="checkbox"
    accessibilityLabel={question.questionText}
    aria-checked={selected}
    onPress={onToggle}
    {...pressOnSpace(onToggle)}
    style={[styles.row, selected && styles.selected]}
  >
    <View style={styles.texts}>
      <Text style={styles.date}>{paddedDate(question.createTime)}</Text>
      <Text style={styles.question}>{question.questionText}</Text>
    </View>
    <TickBox checked={selected} round />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { ...cardLook, alignItems: 'center', flexDirection: 'row', gap: 12, padding: moderateScale(12) },
  selected: { backgroundColor: colors.lightBlue },
  texts: { flex: 1, gap: 2 },
  date: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  question: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
});

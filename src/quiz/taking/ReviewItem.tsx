import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import type { QuizReviewItem } from './records';
import { markOf } from './rules';

const borders = { skipped: colors.ModalGrey, wrong: colors.deleteBtn, right: colors.StudentCircle };

/** A question with the right answer, and with the reader's own. */
export function ReviewItem({ item, number }: { item: QuizReviewItem; number: number }) {
  const { question, options, answer, userAnswer } = item;
  const mark = markOf(item);

  const markOfOption = (option: string) => {
    if (mark === 'skipped') return undefined;
    if (option === answer) return { sign: ' ✓', style: styles.right };
    return option === userAnswer ? { sign: ' ✗', style: styles.wrong } : undefined;
  };

  return (
    <View style={[styles.card, { borderLeftColor: borders[mark] }]}>
      <Text style={styles.question}>
        Q{number}: {question.replace(/\s*\?$/, '')}
        {'\u00A0?'}
      </Text>
      {options.map((option, place) => {
        const marked = markOfOption(option);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: two may read alike, and none ever moves
          <Text key={`${place} ${option}`} style={[styles.option, marked?.style]}>
            {marked?.sign}
            {`  ${option}`}
          </Text>
        );
      })}
      {mark === 'skipped' && (
        <Text style={styles.answer}>
          Answer: <Text style={styles.answerText}>{answer}</Text>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderColor: colors.lavenderGray, borderLeftWidth: 6, borderRadius: 10, borderWidth: 1, gap: 6, padding: 12 },
  question: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  option: {
    backgroundColor: '#F0F1F5',
    borderRadius: 8,
    color: colors.primaryBlack,
    fontFamily: fonts.regular,
    fontSize: size.description,
    padding: 8,
  },
  right: { backgroundColor: 'rgba(245, 250, 234, 1)' },
  wrong: { backgroundColor: 'rgba(251, 229, 229, 1)' },
  answer: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  answerText: { color: colors.primaryBlack, fontFamily: fonts.semibold },
});

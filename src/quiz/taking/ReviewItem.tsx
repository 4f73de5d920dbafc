import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import type { QuizReviewItem } from './records';
import { markOf } from './rules';

const borders = { skipped: colors.ModalGrey, wrong: colors.deleteBtn, right: colors.StudentCircle };

const marks = {
  right: {
    glyph: 'Logo-Tick',
    meaning: 'Right answer:',
    ground: 'rgba(245, 250, 234, 1)',
  },
  wrong: {
    glyph: 'Close_Bold',
    meaning: 'Your answer, wrong:',
    ground: 'rgba(251, 229, 229, 1)',
  },
};

/** A question with the right answer, and with the reader's own. */
export function ReviewItem({ item, number }: { item: QuizReviewItem; number: number }) {
  const { question, options, answer, userAnswer } = item;
  const mark = markOf(item);

  const markOfOption = (option: string) => {
    if (mark === 'skipped') return undefined;
    if (option === answer) return marks.right;
    return option === userAnswer ? marks.wrong : undefined;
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
          <View key={`${place} ${option}`} style={[styles.option, marked && { backgroundColor: marked.ground }]}>
            {marked && (
              <View accessible accessibilityRole="image" accessibilityLabel={marked.meaning}>
                <AppIcon name={marked.glyph} size={14} />
              </View>
            )}
            <Text style={styles.optionText}>{option}</Text>
          </View>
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
    alignItems: 'center',
    backgroundColor: '#F0F1F5',
    borderRadius: 8,
    flexDirection: 'row',
    gap: 8,
    padding: 8,
  },
  optionText: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.regular, fontSize: size.description },
  answer: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  answerText: { color: colors.primaryBlack, fontFamily: fonts.semibold },
});

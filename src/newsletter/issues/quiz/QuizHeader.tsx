import { StyleSheet, Text, View } from 'react-native';
import { classRank, convertLabels } from '@/core/text/classes';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { formatNumber } from '@/ui/quiz/formatNumber';
import { SmallButton } from '@/ui/SmallButton';

type QuizHeaderProps = {
  classes: readonly string[];
  questionCount: number;
  /** Leads to those who have answered; without it nobody has, or the viewer may not see them. */
  attempts?: { count: number; open: () => void };
  onViewResult?: () => void;
};

const byRank = (one: string, other: string) => classRank(one) - classRank(other);

export const QuizHeader = ({ classes, questionCount, attempts, onViewResult }: QuizHeaderProps) => (
  <View style={styles.header}>
    <View style={styles.facts}>
      <Text style={styles.text}>
        Assigned Classes: <Text style={styles.classes}>{[...classes].sort(byRank).map(convertLabels).join(', ')}</Text>
      </Text>
      <Text style={styles.text}>No. of Articles: {questionCount}</Text>
    </View>
    {attempts && (
      <View style={styles.button}>
        <SmallButton label={`Attempted By: ${formatNumber(attempts.count)}`} onPress={attempts.open} />
      </View>
    )}
    {onViewResult && (
      <View style={styles.button}>
        <SmallButton label="View Result" onPress={onViewResult} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  header: { gap: 10 },
  // The turquoise of the classes is too pale on a light ground.
  facts: { backgroundColor: colors.darkBlue, borderRadius: 10, gap: 4, padding: moderateScale(14) },
  text: { color: colors.primaryWhite, fontFamily: fonts.regular, fontSize: size.title },
  classes: { color: colors.Highlight, fontFamily: fonts.bold },
  button: { alignItems: 'flex-start' },
});

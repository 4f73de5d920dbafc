import { StyleSheet, Text, View } from 'react-native';
import { rounded } from '@/core/text/rounded';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import type { McqScore } from './records';

type ScoreCardProps = { score: { data: McqScore | undefined; failed: boolean; reload: () => unknown } };

export function ScoreCard({ score }: ScoreCardProps) {
  const { totalAttempted, totalCorrect, wrong, totalScore } = score.data ?? {};
  const lines = [
    ['Total Attempted', totalAttempted],
    ['Total Right', totalCorrect],
    ['Total Wrong', wrong],
    ['Total Score', totalScore],
  ] as const;

  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" aria-level={2} style={styles.title}>
        Score Card
      </Text>
      {score.failed ? (
        <Notice text="The score could not be loaded." onRetry={score.reload} />
      ) : (
        lines.map(([label, value]) => (
          <Text key={label} style={styles.line}>
            {label} : <Text style={styles.value}>{rounded(value || 0)}</Text>
          </Text>
        ))
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.lavenderGray, borderRadius: 10, gap: 6, padding: moderateScale(14) },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
  line: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title },
  value: { color: colors.primaryBlack, fontFamily: fonts.semibold },
});

import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { QuizResultSummary } from '@/core/records/quiz';
import { rounded } from '@/core/text/rounded';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { DialogText } from '@/ui/DialogText';
import { RoundedButton } from '@/ui/RoundedButton';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { ResultRow } from './ResultRow';

type ResultCardProps = { result: QuizResultSummary; onReview: () => void };

export function ResultCard({ result, onReview }: ResultCardProps) {
  const { percentage, message, total_question, correctAnswer, incorrectAnswer, skipped, coins, coinExpire } = result;

  return (
    <ScreenWithPadding>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <Text accessibilityRole="header" style={styles.title}>
            You Have Achieved
          </Text>
          <Text style={styles.percentage}>{rounded(percentage)}%</Text>
          {!!message && <DialogText>{message}</DialogText>}
          <View style={styles.rows}>
            <ResultRow label="Total Questions" value={total_question} />
            <ResultRow
              label="Correct"
              value={`${correctAnswer}/${total_question}`}
              ground="rgba(174, 226, 73, 1)"
              color={colors.primaryBlack}
            />
            <ResultRow
              label="Wrong"
              value={`${incorrectAnswer}/${total_question}`}
              ground="rgba(212, 0, 0, 1)"
              color={colors.primaryWhite}
            />
            <ResultRow label="Skipped" value={`${skipped}/${total_question}`} />
            {coins > 0 && (
              <ResultRow
                label="Coins Earned"
                value={coins}
                picture={<Image source={require('../../../assets/images/ic_coin.png')} style={styles.coin} />}
              />
            )}
          </View>
          {coinExpire !== undefined && (
            <DialogText style={styles.expiry}>
              Coins will expire post <Text style={styles.days}>{coinExpire} days</Text> from issue date
            </DialogText>
          )}
          <RoundedButton label="Review" onPress={onReview} style={styles.button} />
        </View>
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: moderateScale(16) },
  card: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: colors.primaryWhite,
    borderRadius: 20,
    gap: moderateScale(10),
    maxWidth: 650,
    padding: moderateScale(20),
    width: '100%',
  },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
  percentage: { color: colors.primaryBlack, fontFamily: fonts.bold, fontSize: moderateScale(48), textAlign: 'center' },
  rows: { alignSelf: 'stretch', gap: 8, marginVertical: moderateScale(10) },
  coin: { height: 24, width: 24 },
  expiry: { fontSize: size.description },
  days: { color: colors.Highlight, fontFamily: fonts.bold },
  button: { alignSelf: 'stretch', marginTop: moderateScale(6) },
});

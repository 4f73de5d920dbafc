import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { resetTo } from '@/core/navigation/navigationRef';
import type { QuizStartParams } from '@/core/store/records';
import { colors, moderateScale } from '@/core/theme';
import { handleBackKey } from '@/device/backKey';
import { keepPage } from '@/device/keepPage';
import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { CountdownRing } from '@/ui/CountdownRing';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { QuestionCard } from './QuestionCard';
import { QuizProgress } from './QuizProgress';
import { QuizSteps } from './QuizSteps';
import { useQuiz } from './useQuiz';

const stay = () => {};

export function Quiz({ start }: { start: QuizStartParams }) {
  const { questions, picks, seconds, sending, failure, tryAgain, handleSelect, handleSubmitQuizAnswer } =
    useQuiz(start);
  const [current, setCurrent] = useState(0);
  const [confirming, setConfirming] = useState(false);
  // There is nothing to go back to, and a phone would close the app with all the answers.
  useFocusEffect(useCallback(() => handleBackKey(stay), []));
  const hasAnswers = Object.keys(picks).length > 0;
  useEffect(() => (hasAnswers ? keepPage() : undefined), [hasAnswers]);

  const submit = () => {
    setConfirming(false);
    handleSubmitQuizAnswer();
  };

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Quiz in Progress" />
      <ScrollView contentContainerStyle={styles.content}>
        <QuizProgress questions={questions} picks={picks} current={current} onOpen={setCurrent} />
        {questions.length === 0 && !failure && (
          <ActivityIndicator size="large" color={colors.OldPink} accessibilityLabel="Loading" style={styles.loading} />
        )}
        <View>
          {questions.map((question, place) => (
            <QuestionCard
              key={question._id}
              question={question}
              place={place}
              visible={place === current}
              onSelect={handleSelect}
            />
          ))}
          {seconds && (
            <View style={styles.clock}>
              <CountdownRing seconds={seconds} onEnd={submit} />
            </View>
          )}
        </View>
        <QuizSteps
          current={current}
          count={questions.length}
          onOpen={setCurrent}
          onSubmit={() => setConfirming(true)}
        />
      </ScrollView>

      <ConfirmationModal
        visible={confirming}
        message="Are you sure you want to submit this quiz?"
        yesText="Yes"
        noText="No"
        onConfirm={submit}
        onCancel={() => setConfirming(false)}
      />
      <OverlayLoader visible={sending} />
      <ConfirmationModal
        visible={failure !== undefined}
        message={failure ?? ''}
        yesText="Try again"
        noText="Home"
        onConfirm={tryAgain}
        onCancel={() => resetTo('HomeBase')}
        onDismiss={stay}
      />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(16), padding: moderateScale(16) },
  loading: { marginVertical: moderateScale(80) },
  clock: { position: 'absolute', right: moderateScale(14), top: moderateScale(14) },
});

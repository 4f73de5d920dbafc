import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { resetTo } from '@/core/navigation/navigationRef';
import type { QuizStartParams } from '@/core/records/quiz';
import { moderateScale } from '@/core/theme';
import { handleBackKey } from '@/device/backKey';
import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { CountdownRing } from '@/ui/CountdownRing';
import { CustomRadioButton } from '@/ui/CustomRadioButton';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { QuestionCard } from '@/ui/quiz/QuestionCard';
import { QuestionSteps } from '@/ui/quiz/QuestionSteps';
import { QuestionStrip } from '@/ui/quiz/QuestionStrip';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { useQuiz } from './useQuiz';

const stay = () => {};

export function Quiz({ start }: { start: QuizStartParams }) {
  const { questions, picks, seconds, sending, failure, tryAgain, handleSelect, handleSubmitQuizAnswer } =
    useQuiz(start);
  const [current, setCurrent] = useState(0);
  const [confirming, setConfirming] = useState(false);
  // There is nothing to go back to, and a phone would close the app with all the answers.
  useFocusEffect(useCallback(() => handleBackKey(stay), []));
  const answered = Object.keys(picks).map(Number);
  useUnsavedWork(answered.length > 0, { isBackFree: true });

  const submit = () => {
    setConfirming(false);
    handleSubmitQuizAnswer();
  };

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Quiz in Progress" />
      <ScrollView contentContainerStyle={styles.content}>
        <QuestionStrip count={questions.length} answered={answered} current={current} onOpen={setCurrent} />
        {questions.length === 0 && !failure && <Waiting />}
        <View>
          {questions.map(({ _id, question, options }, place) => (
            <QuestionCard key={_id} question={question} place={place} visible={place === current}>
              <CustomRadioButton label={question} options={options} index={place} onSelect={handleSelect} />
            </QuestionCard>
          ))}
          {seconds && (
            <View style={styles.clock}>
              <CountdownRing seconds={seconds} onEnd={submit} />
            </View>
          )}
        </View>
        <QuestionSteps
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
  clock: { position: 'absolute', right: moderateScale(14), top: moderateScale(14) },
});

import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { CountdownRing } from '@/ui/CountdownRing';
import { useGuardedExit } from '@/ui/leaving/useGuardedExit';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { QuestionCard } from '@/ui/quiz/QuestionCard';
import { QuestionSteps } from '@/ui/quiz/QuestionSteps';
import { QuestionStrip } from '@/ui/quiz/QuestionStrip';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { CustomRadioButtonAssessment } from './CustomRadioButtonAssessment';
import type { Attempt } from './rules';
import { SendingState } from './SendingState';
import { useAttempt } from './useAttempt';

type RunningAttemptProps = { opened: Attempt; onEnd: () => void };

const questions = {
  submit: 'Are you sure you want to submit this assessment?',
  leave: 'Are you sure you want to go back?',
};

export function RunningAttempt({ opened, onEnd }: RunningAttemptProps) {
  const { attempt, seconds, clock, sending, failure, submit, handleSelect, handleTimeUp, giveUp } = useAttempt(
    opened,
    onEnd,
  );
  const [current, setCurrent] = useState(0);
  const [asking, setAsking] = useState<keyof typeof questions>();
  const { isOver, picks } = attempt;
  const count = attempt.questions.length;

  // What could not be sent stays on the device, and goes out from the list.
  const goBack = () => (isOver || failure ? onEnd() : setAsking('leave'));
  useGuardedExit(goBack);
  useUnsavedWork(!isOver && !failure, { isBackFree: true });

  const confirm = () => {
    setAsking(undefined);
    if (asking === 'submit') submit();
    else giveUp();
  };

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Assessment" goBack={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <QuestionStrip count={count} answered={Object.keys(picks).map(Number)} current={current} onOpen={setCurrent} />
        <View>
          {attempt.questions.map(({ id, questionText, options }, place) => (
            <QuestionCard key={id} place={place} question={questionText} visible={place === current}>
              <CustomRadioButtonAssessment
                label={questionText}
                options={options}
                selected={picks[place]?.id}
                onSelect={(option) => handleSelect(place, option)}
                locked={isOver}
              />
            </QuestionCard>
          ))}
          {seconds > 0 && (
            <View style={styles.clock}>
              <CountdownRing seconds={seconds} clock={clock} onEnd={handleTimeUp} />
            </View>
          )}
        </View>
        <SendingState isOver={isOver} sending={sending} failure={failure} onSubmit={submit} />
        {!isOver && (
          <QuestionSteps
            current={current}
            count={count}
            onOpen={setCurrent}
            onSubmit={() => setAsking('submit')}
            color={colors.Highlight}
          />
        )}
      </ScrollView>

      <ConfirmationModal
        // The clock has answered it.
        visible={asking !== undefined && !isOver}
        message={asking ? questions[asking] : ''}
        yesText="Yes"
        noText="No"
        onConfirm={confirm}
        onCancel={() => setAsking(undefined)}
      />
      <OverlayLoader visible={sending && !isOver} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(16), padding: moderateScale(16) },
  clock: { position: 'absolute', right: moderateScale(14), top: moderateScale(14) },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinedButton } from '@/assessment/form/questions/LinedButton';
import type { Topic } from '@/assessment/form/values';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { Revealed } from '@/ui/form/FormScroll';
import { RadioChoice } from '@/ui/form/RadioChoice';
import { Overlay } from '@/ui/Overlay';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { useQuestion } from '@/ui/question/useQuestion';
import { RoundedButton } from '@/ui/RoundedButton';

type QuestionBankTopicsModalProps = {
  isVisible: boolean;
  topics: readonly Topic[];
  /** A new one, which may stand far down. */
  addedId: string | undefined;
  /** Whether a topic would take the questions away; then the choice has to be confirmed. */
  isOther: (topic: Topic) => boolean;
  showCustomTopicModal: () => void;
  onConfirm: (topic: Topic | null) => void;
  onClose: () => void;
};

const SWITCHING =
  'Are you sure you want to change the topic? Switching topics will remove the questions you previously added.';

/** Chooses the topic of a question bank. While it stays mounted, it keeps its choice, also one that was not added. */
export function QuestionBankTopicsModal({
  isVisible,
  topics,
  addedId,
  isOther,
  showCustomTopicModal,
  onConfirm,
  onClose,
}: QuestionBankTopicsModalProps) {
  const [chosen, setChosen] = useState<Topic | null>(null);
  /** The one that the questions may be lost for. */
  const [agreed, setAgreed] = useState<Topic | null>(null);
  const switching = useQuestion();

  function agreeOn(topic: Topic, next: () => void) {
    if (!isOther(topic) || topic.id === agreed?.id) return next();
    switching.ask({
      message: SWITCHING,
      yesText: 'Confirm',
      noText: 'Cancel',
      onDone() {
        setAgreed(topic);
        next();
      },
    });
  }
  const choose = (topic: Topic) => agreeOn(topic, () => setChosen(topic));
  /** There may be more questions to lose by the next time. */
  const close = () => {
    setAgreed(null);
    onClose();
  };
  function add() {
    const hand = () => {
      onConfirm(chosen);
      close();
    };
    // It may have been chosen before there was a question.
    if (chosen) agreeOn(chosen, hand);
    else hand();
  }

  return (
    <Overlay visible={isVisible} label="Select Topic" onDismiss={close}>
      <DialogCard
        style={styles.card}
        buttons={
          <>
            <RoundedButton label="Add" onPress={add} style={styles.half} />
            <RoundedButton label="Cancel" outlined onPress={close} style={styles.half} />
          </>
        }
      >
        <DialogText style={styles.title}>Select Topic</DialogText>
        <LinedButton label="+ Topic" onPress={showCustomTopicModal} />
        {topics.length === 0 && <DialogText>No options</DialogText>}
        <View accessibilityRole="radiogroup" accessibilityLabel="Select Topic" style={styles.list}>
          {topics.map((topic) => {
            const choice = (
              <RadioChoice
                key={topic.id}
                label={topic.name}
                chosen={topic.id === chosen?.id}
                onChoose={() => choose(topic)}
              />
            );
            return topic.id === addedId ? <Revealed key={topic.id}>{choice}</Revealed> : choice;
          })}
        </View>
      </DialogCard>
      <QuestionDialogs question={switching} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: isLargeScreen ? { maxHeight: '60%', width: '75%' } : { maxHeight: '70%', maxWidth: '95%', width: '95%' },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
  list: { gap: moderateScale(4), width: '100%' },
  half: { flexBasis: 0 },
});

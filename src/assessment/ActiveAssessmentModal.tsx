import { StyleSheet } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';
import { TimeLeft } from './TimeLeft';

type ActiveAssessmentModalProps = {
  visible: boolean;
  /** The assessment that waits for the candidate. */
  assignmentData?: { endDate?: string | number };
  onAttemptNow: () => void;
  /** Also the back key. */
  onRemindLater: () => void;
};

const TITLE = 'You have an active assessment waiting for you!';

export function ActiveAssessmentModal({
  visible,
  assignmentData,
  onAttemptNow,
  onRemindLater,
}: ActiveAssessmentModalProps) {
  return (
    <Overlay visible={visible} label={TITLE} onDismiss={onRemindLater}>
      <DialogCard
        buttons={
          <>
            <RoundedButton label="Attempt Now" onPress={onAttemptNow} style={styles.button} />
            <RoundedButton label="Remind me Later" onPress={onRemindLater} outlined style={styles.button} />
          </>
        }
      >
        <DialogText style={styles.title}>{TITLE}</DialogText>
        <TimeLeft endDate={assignmentData?.endDate ?? 0} />
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
  // Narrow enough to stand side by side on a small phone.
  button: { paddingHorizontal: moderateScale(7) },
});

import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { showAlert } from '@/ui/alert';
import { cardLook } from '@/ui/cardLook';
import { RoundedButton } from '@/ui/RoundedButton';
import { useTask } from '@/ui/useTask';
import { type Attempt, hasEnded } from '../rules';

type LeftAttemptProps = { attempt: Attempt; onContinue: () => void; onSend: () => Promise<void> };

/** Leads back into an attempt whose screen was closed, or sends its answers when its time is over. */
export function LeftAttempt({ attempt, onContinue, onSend }: LeftAttemptProps) {
  const { busy, run } = useTask((reason) => showAlert('Assessment', reason));
  const ended = hasEnded(attempt);

  return (
    <View style={styles.card}>
      <Text style={styles.text}>
        {ended
          ? 'The answers of your last assessment have not been sent yet. They are safe on this device.'
          : `You have started an assessment.${attempt.savedAt ? ' Its time is running.' : ''}`}
      </Text>
      {ended ? (
        <RoundedButton label="Send answers" busy={busy} onPress={() => run(onSend)} style={styles.button} />
      ) : (
        <RoundedButton label="Continue" onPress={onContinue} style={styles.button} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...cardLook,
    alignItems: 'center',
    borderColor: colors.Highlight,
    borderWidth: 2,
    gap: 12,
    padding: moderateScale(14),
  },
  text: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title, textAlign: 'center' },
  button: { flexGrow: 0 },
});

import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { RoundedButton } from '@/ui/RoundedButton';

type SendingStateProps = {
  isOver: boolean;
  sending: boolean;
  /** Why the answers have not arrived. */
  failure: string | undefined;
  onSubmit: () => void;
};

/** Tells a candidate where the answers are once it matters: after the end, or when they could not be sent. */
export function SendingState({ isOver, sending, failure, onSubmit }: SendingStateProps) {
  if (!isOver && !failure) return null;
  const text = failure ?? 'Your answers are being sent.';
  return (
    <View accessibilityLiveRegion="polite" style={styles.box}>
      <Text style={styles.text}>{isOver ? `The time is up. ${text}` : `${text} Press "Submit" to try again.`}</Text>
      {isOver && <RoundedButton label="Submit" busy={sending} onPress={onSubmit} style={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderLeftColor: colors.deleteBtn,
    borderLeftWidth: 6,
    borderRadius: 10,
    gap: 12,
    padding: moderateScale(14),
  },
  text: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title, textAlign: 'center' },
  button: { flexGrow: 0 },
});
